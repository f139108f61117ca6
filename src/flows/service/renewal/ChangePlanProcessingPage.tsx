import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { fillDated } from '../../../models/formatters/fillDated';
import type { Product } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { resetToHomeTab } from '../../common/resetToHomeTab';
import { makeRenewalChange } from './changeRenewal';

/** When the new plan starts, in words. */
async function startText() {
  const result = await currentClient().getNextRechargeDate();
  return result.isOk()
    ? fillDated(AppTexts.CPLPP_SuccessMessage, result.getSuccess(), 'dd MMMM yyyy')
    : AppTexts.CPLPP_SuccessMessage_default;
}

/** The customer agreed to lose these with the new plan, not with the old one. */
const lossText = (lost: Product[]) => `\n\nYour plan renews without ${lost.map(({ name }) => name).join(' and ')}.`;

/** Puts another plan on the next renewal. */
export function ChangePlanProcessingPage() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'ChangePlanProcessingPage'>();
  const [change] = useState(() => makeRenewalChange(params));

  async function work(again: () => void): Promise<ModalPageProps> {
    const { hydrate } = ServiceContext.getState();
    const ending = await change();
    const subtitle = ending.kind === 'changed' ? await startText() : AppTexts.CPLPP_Error_Subtitle;
    await hydrate();
    if (ending.kind === 'changed') {
      return {
        iconRef: 'envelope',
        title: AppTexts.PRPP_Title,
        subtitle,
        primaryButton: AppTexts.CPLPP_ButtonLabel,
        onPrimaryAction: () => resetToHomeTab(navigation),
      };
    }
    if (ending.kind === 'broken') {
      return {
        iconRef: 'alert',
        title: 'Your plan won’t renew like this',
        subtitle:
          'The change stopped halfway, and we couldn’t bring your old renewal back yet.\nTry again or chat to us.',
        primaryButton: 'Try again',
        onPrimaryAction: again,
        showHelp: true,
      };
    }
    const { lost } = ending;
    return {
      iconRef: 'error',
      title: AppTexts.CPLPP_Error_Title,
      subtitle: lost.length ? subtitle + lossText(lost) : subtitle,
      primaryButton: AppTexts.CPLPP_Error_ButtonLabel,
      onPrimaryAction: () => navigation.goBack(),
      showHelp: lost.length > 0,
    };
  }

  return <ProcessingPage theme="salmon" title={AppTexts.BPrP_Title} subtitle={AppTexts.BPrP_Subtitle} work={work} />;
}
