/*
 * Lists two rows that open legal pages: the terms, which the caller may replace with another legal
 * text, and the critical information, which is fixed.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';

type Props = { terms?: LegalTypeEnum };

/** The small print of a purchase. */
export function LegalRows({ terms = LegalTypeEnum.SHORTTERMSCONDITIONS }: Props) {
  const navigation = useAppNavigation();
  // Returns the handler instead of navigating, so calling it during render only binds the key.
  const open = (key: LegalTypeEnum) => () => navigation.navigate('LegalPage', { key });
  return (
    <>
      <ButtonAction showSeparator onPress={open(terms)}>
        {AppTexts.BPSP_TermsConditions}
      </ButtonAction>
      <ButtonAction onPress={open(LegalTypeEnum.CRITICALINFO)}>{AppTexts.BPSP_CriticalInfo}</ButtonAction>
    </>
  );
}
