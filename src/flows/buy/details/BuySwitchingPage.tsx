/*
 * Offers two cards, one to keep the present number and one to take a new one. Either press stores
 * the choice, opens the matching page and reports it; there is no separate button to confirm.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { CardOption } from '../../../ui/cards/CardOption';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

/** Keep the number, or take a new one. */
export function BuySwitchingPage() {
  const navigation = useAppNavigation();
  // Only the setter is selected, since the page shows nothing from the store.
  const setOnboardingDetails = useBuyContext((buy) => buy.setOnboardingDetails);

  function choose(keepCurrentNumber: boolean) {
    // The two flags are opposites and must be set together: keeping gives true and false, a new
    // number gives false and true. Changing one's mind thus overwrites both.
    const choice = { keepCurrentNumber, useNewNumber: !keepCurrentNumber };
    setOnboardingDetails(choice);
    // The current number is asked for only if it is kept; otherwise the flow goes straight to the
    // first name.
    navigation.navigate(keepCurrentNumber ? 'BuyCurrentNumberPage' : 'BuyFirstNamePage');
    Actioner.trigger(keyDefs.BUY_SET_KEEP_NUMBER, { switch: choice });
  }

  return (
    <NavBarLayout testID="buy-switching" insetForFixedNavBar>
      <ComponentLayout
        title={AppTexts.BSP_Title}
        subtitle={AppTexts.BSP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
      >
        <CardOption
          testID="buy-keep-number"
          title={AppTexts.BSP_KeepNumber_Title}
          text={AppTexts.BSP_KeepNumber_Text}
          onPress={() => choose(true)}
        />
        <CardOption
          testID="buy-new-number"
          title={AppTexts.BSP_NewNumber_Title}
          text={AppTexts.BSP_NewNumber_Text}
          onPress={() => choose(false)}
        />
      </ComponentLayout>
    </NavBarLayout>
  );
}
