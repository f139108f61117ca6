import { useAppNavigation } from '../../../base/routeParams';
import type { ProductItem } from '../../../models/SDKModels';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { CardLineItem } from '../../../ui/cards/CardLineItem';

/** What a product includes, line by line. Some lines have more to say. */
export function InclusionRows({ items }: { items: ProductItem[] }) {
  const { navigateInfoModalPage } = useNavigationHelper(useAppNavigation());
  return items.map(({ iconRef, label, info }) => (
    <CardLineItem
      key={label}
      testID={label}
      iconRef={iconRef}
      label={label}
      onSeeMorePress={info && (() => navigateInfoModalPage(info))}
    />
  ));
}
