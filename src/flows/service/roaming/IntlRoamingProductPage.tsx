/*
 * Shows one active booster with its usage, expiry and inclusions. It starts from the booster in
 * the route parameters and follows the store's newer copy for as long as there is one.
 */
import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { LegalTypeEnum, type Product } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardWithIcon } from '../../../ui/cards/CardWithIcon';
import { CardUsage } from '../../../ui/cards/plan/CardUsage';
import { BaseLayout } from '../../../ui/frames/BaseLayout';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { LegalRows } from '../../common/purchase/LegalRows';
import { InclusionRows } from '../purchase/InclusionRows';

/** As the back end sends it. Without one the allowance counts as ending right now. */
const expiryOf = ({ usageData: [first] }: Product) => first?.responseData.expiry;

/** A booster that the customer has, and what is left of it. */
export function IntlRoamingProductPage() {
  const navigation = useAppNavigation();
  const { intlRoamingBooster: opened } = useRouteParams<'IntlRoamingProductPage'>();
  // The id alone doesn't tell two boosters of the same kind apart, so the expiry must match too.
  // The id is compared first: when the page was opened without a booster this stops there, and
  // `expiryOf` isn't called with undefined.
  const isOpened = (booster: Product) => booster.id === opened?.id && expiryOf(booster) === expiryOf(opened);
  const current = useServiceContext((store) => store.activeIntlRoamingBoosters.find(isOpened));
  const [booster, setBooster] = useState(opened);
  // Setting state while rendering makes React render again at once with the new figures. The
  // comparison ends this: on the next pass both are the same object. When the store no longer has
  // the booster, `current` is undefined and the state is left alone.
  if (current && current !== booster) setBooster(current); // once it has expired, its last figures stay
  useOnOpen(() => Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Roaming Page' }));

  // Reached only when the page was opened without a booster.
  if (!booster) {
    return (
      <BaseLayout>
        <CardWithIcon iconRef="error" title="Something went wrong..." text="(you broke the internet)" />
      </BaseLayout>
    );
  }
  // The raw expiry decides whether the model's own `expiry` is passed on; without it the card gets
  // null instead of a date that would read as now.
  return (
    <ScrollLayout testID="roaming-booster" insetForFixedNavBar>
      <CardUsage
        title={AppTexts.IRPSP_NavbarTitle}
        iconRef="sphere"
        expiry={expiryOf(booster) ? booster.expiry : null}
        data={booster.usageData}
        label="View usage history"
        onFooterPress={() => navigation.navigate('UsageHistoryGraphPage')}
      />
      <Card>
        <InclusionRows items={booster.items} />
      </Card>
      <LegalRows terms={LegalTypeEnum.TERMSCONDITIONS} />
    </ScrollLayout>
  );
}
