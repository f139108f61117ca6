import type { AppNavigation, RouteParams } from '../../base/routeParams';
import { fillText } from '../../models/formatters/fillText';
import type { ProductInfo } from '../../models/SDKModels';
import { useInfoObjectHelper } from '../modal/useInfoObjectHelper';

/** How pages move on, bound to the page's own navigation handle. */
export function useNavigationHelper(navigation: AppNavigation) {
  const { onAction } = useInfoObjectHelper(navigation);

  /** Opens a page that comes in from the right, whatever transition its stack has at the time. */
  function navigateWithSlideRightTransition<Name extends keyof RouteParams>(name: Name, params?: RouteParams[Name]) {
    const transition = 'slideFromRight';
    navigation.getParent()?.setParams({ transition } as never);
    // The stack has to see the parameter before the page opens.
    setTimeout(
      () => (navigation.navigate as (name: Name, params: object) => void)(name, { ...params, transition }),
      20,
    );
  }

  /** Shows a product's information. A lone action runs at once when there is nothing to show around it. */
  function navigateInfoModalPage(info: ProductInfo, onPrimaryAction: (() => void) | null = null, hidePrimary = false) {
    const { theme, title, text, iconRef, actions, primaryButton, secondaryButton, secondaryAction } = info;
    const hasContent = Boolean(title || text || primaryButton || secondaryButton || secondaryAction);
    if (actions?.length === 1 && !hasContent) {
      onAction({ ...actions[0], showCloseButton: true });
      return;
    }
    const config = {
      theme,
      title,
      subtitle: text && fillText(text, {}),
      iconRef,
      actions,
      primaryButton: hidePrimary ? null : primaryButton,
      onPrimaryAction,
      secondaryButton,
      secondaryAction,
    };
    navigation.navigate('DynamicModalPage', { config });
  }

  return { navigateWithSlideRightTransition, navigateInfoModalPage };
}
