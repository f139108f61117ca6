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

/** The first name, as the back end accepts it. */
export function BuyFirstNamePage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext();
  const field = useFocusedField();
  const { run, ...state } = useNameCheck(AppTexts.BFNP_InvalidMessage);

  const check = (firstName: string) => async () => {
    const result = await currentClient().validateName({ firstName });
    if (!result.isOk()) return result.getFailure()!.message;
    const { blocked, action } = result.getSuccess()!;
    Actioner.trigger(keyDefs.BUY_SET_FIRST_NAME, { firstName });
    if (blocked) return AppTexts.BFNP_InvalidMessage;
    Actioner.trigger(keyDefs.FIRST_NAME_VALIDATION_EVENT, { action });
    return null;
  };

  async function submit(firstName: string) {
    if (!(await run(check(firstName)))) return;
    setOnboardingDetails({ firstName });
    navigation.navigate('BuyLastNamePage');
  }

  return (
    <NavBarLayout testID="buy-first-name" insetForFixedNavBar>
      <BuyNameInput
        {...state}
        ref={field}
        prefixTestID="buy-first-name"
        layoutVariant={ComponentLayoutVariant.BUY_FLOW}
        title={AppTexts.BFNP_Title}
        subtitle={AppTexts.BFNP_Subtitle}
        buttonLabel={AppTexts.BFNP_NextButton}
        placeholder={AppTexts.BFNP_Placeholder}
        emptyMessage={AppTexts.BFNP_EmptyMessage}
        autoCapitalize="words"
        value={onboardingDetails.firstName}
        onSubmit={submit}
      />
    </NavBarLayout>
  );
}
