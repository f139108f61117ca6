import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { currentClient } from '../../../stores/currentClient';
import { ComponentLayoutVariant } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { BuyNameInput } from '../../shared/BuyNameInput';
import { useFocusedField } from '../../shared/useFocusedField';
import { useNameCheck } from './useNameCheck';

/** The last name: accepted for itself, and together with the first one. */
export function BuyLastNamePage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext();
  const field = useFocusedField();
  const { run, ...state } = useNameCheck(AppTexts.BLNP_InvalidLastNameMessage);

  const check = (lastName: string) => async () => {
    const alone = await currentClient().validateName({ lastName });
    if (!alone.isOk()) return alone.getFailure()!.message;
    Actioner.trigger(keyDefs.LAST_NAME_VALIDATION_EVENT, { action: alone.getSuccess()!.action });
    if (alone.getSuccess()!.blocked) return AppTexts.BLNP_InvalidLastNameMessage;

    const firstName = onboardingDetails.firstName ?? '';
    const together = await currentClient().validateName({ firstName, lastName });
    if (!together.isOk()) return together.getFailure()!.message;
    Actioner.trigger(keyDefs.FULL_NAME_VALIDATION_EVENT, { action: together.getSuccess()!.action });
    return together.getSuccess()!.blocked ? AppTexts.BLNP_InvalidFullNameMessage : null;
  };

  async function submit(lastName: string) {
    if (!(await run(check(lastName)))) return;
    setOnboardingDetails({ lastName });
    Actioner.trigger(keyDefs.BUY_SET_LAST_NAME, { lastName });
    navigation.navigate('BuyDOBPage');
  }

  return (
    <NavBarLayout testID="buy-last-name" insetForFixedNavBar>
      <BuyNameInput
        {...state}
        ref={field}
        prefixTestID="buy-last-name"
        layoutVariant={ComponentLayoutVariant.BUY_FLOW}
        title={AppTexts.BLNP_Title}
        subtitle={AppTexts.BLNP_Subtitle}
        buttonLabel={AppTexts.BLNP_NextButton}
        placeholder={AppTexts.BLNP_Placeholder}
        emptyMessage={AppTexts.BLNP_EmptyMessage}
        autoCapitalize="words"
        value={onboardingDetails.lastName}
        onSubmit={submit}
      />
    </NavBarLayout>
  );
}
