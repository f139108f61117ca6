/*
 * Carries out a plan change while the customer waits, then tells how it ended. One change function
 * is made from the route parameters and run as the work of ProcessingPage; afterwards the service
 * is reloaded and the ending becomes the content of the result page. A change that went through
 * leads home, one that left things as before leads back, and an open one offers another look,
 * which runs the same change function again.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import type { Product } from '../../../models/SDKModels';
import { inDoubt } from '../../../stores/inDoubt';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { resetToHomeTab } from '../../common/resetToHomeTab';
import { fillRenewal } from '../fillRenewal';
import { readAgainAnd } from '../readAgainAnd';
import { makeRenewalChange } from './changeRenewal';

/** When the new plan starts, in words. */
async function startText() {
  // Only words the success message: if the date can't be had, the default text is used, and the
  // change still counts as done.
  const result = await currentClient().getNextRechargeDate();
  return result.isOk()
    ? fillRenewal(AppTexts.CPLPP_SuccessMessage, result.getSuccess())
    : AppTexts.CPLPP_SuccessMessage_default;
}

/** The customer agreed to lose these only with the new plan. */
const lossText = (lost: Product[]) =>
  lost.length ? `\n\nYour plan renews without ${lost.map(({ name }) => name).join(' and ')}.` : '';

/** Customers stay here until it is known what renews, or that it can’t be known yet. */
const unsettled = {
  ...inDoubt,
  subtitle: 'Please check again in a moment.',
  primaryButton: 'Check again',
  showHelp: true,
};

/** Puts another plan on the next renewal. */
export function ChangePlanProcessingPage() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'ChangePlanProcessingPage'>();
  // The initializer runs once, so each further look calls the same function and not a fresh one
  // built from the parameters. A look after an unanswered request depends on this.
  const [change] = useState(() => makeRenewalChange(params));

  async function work(again: () => void, isRepeated: boolean): Promise<ModalPageProps> {
    const home = () => resetToHomeTab(navigation);
    const ending = await change();
    // Reloads for each kind of ending, since even a change that ends as before may have cost an
    // add-on.
    await ServiceContext.getState().hydrateAfterChange();
    switch (ending.kind) {
      case 'changed':
        return {
          iconRef: 'envelope',
          title: AppTexts.PRPP_Title,
          subtitle: await startText(),
          primaryButton: AppTexts.CPLPP_ButtonLabel,
          onPrimaryAction: home,
        };
      case 'as before':
        return {
          iconRef: 'error',
          title: AppTexts.CPLPP_Error_Title,
          subtitle: AppTexts.CPLPP_Error_Subtitle + lossText(ending.lost),
          primaryButton: AppTexts.CPLPP_Error_ButtonLabel,
          onPrimaryAction: () => navigation.goBack(),
          showHelp: ending.lost.length > 0,
        };
      case 'open': {
        // A response may never come, so nobody has to wait for it here.
        const wayOut = { secondaryButton: AppTexts.CPLPP_ButtonLabel, onSecondaryAction: readAgainAnd(home) };
        // On the first run isRepeated is false and the spread adds nothing, so "Check again" is
        // the only button; from the second run on there is a way home too.
        return { ...unsettled, onPrimaryAction: again, ...(isRepeated && wayOut) };
      }
    }
  }

  return <ProcessingPage theme="salmon" title={AppTexts.BPrP_Title} subtitle={AppTexts.BPrP_Subtitle} work={work} />;
}
