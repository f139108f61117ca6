import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';

/** The small print of a plan. */
export function LegalRows() {
  const navigation = useAppNavigation();
  const open = (key: LegalTypeEnum) => () => navigation.navigate('LegalPage', { key });
  return (
    <>
      <ButtonAction showSeparator onPress={open(LegalTypeEnum.SHORTTERMSCONDITIONS)}>
        {AppTexts.BPSP_TermsConditions}
      </ButtonAction>
      <ButtonAction onPress={open(LegalTypeEnum.CRITICALINFO)}>{AppTexts.BPSP_CriticalInfo}</ButtonAction>
    </>
  );
}
