/*
 * Hands the donation as work to a processing page, which shows the loading texts meanwhile. The
 * work waits for the fate of the donation and resolves the props of the answer: done, refused or
 * open. The store is touched here only for a notification after a success and for a reload when
 * the fate stayed open.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import type { Fate } from '../../../client/fateOf';
import { makeSameSignInCheck } from '../../../start/appAuthentication';
import { inDoubt } from '../../../stores/inDoubt';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { donate } from './donate';

const loading = { iconRef: 'loading', title: AppTexts.DDMP_Loading_Title, subtitle: AppTexts.DDMP_Loading_Subtitle };
/**
 * Typed by fate, so a new kind of fate doesn't compile until it has an answer here.
 */
const answers: Record<Fate, ModalPageProps> = {
  done: {
    iconRef: 'sale',
    title: AppTexts.DDMP_Success_Title,
    subtitle: AppTexts.DDMP_Success_Subtitle,
    primaryButton: AppTexts.DDMP_Success_Button,
  },
  refused: {
    iconRef: 'error',
    title: AppTexts.DDMP_Failure_Title,
    subtitle: AppTexts.DDMP_Failure_Subtitle,
    primaryButton: AppTexts.DDMP_Failure_Button,
  },
  open: {
    ...inDoubt,
    subtitle: 'Please check your data bank before you try again.',
    primaryButton: AppTexts.DDMP_Success_Button,
  },
};

/** Sends a donation, once, and says how it went. */
export function DonateDataModalPage() {
  const navigation = useAppNavigation();
  const { dataToDonate } = useRouteParams<'DonateDataModalPage'>();

  async function send() {
    // Has to be made before the donation is awaited, as it compares the later sign-in with the one
    // at this moment.
    const isSameCustomer = makeSameSignInCheck();
    const fate = await donate(dataToDonate);
    const goBack = () => {
      if (fate === 'open') void ServiceContext.getState().hydrate(); // the page there tells what became of it
      navigation.navigate('DonateDataPage');
    };
    // The customer may have changed during the wait, and the notification would then show up for
    // somebody else.
    if (fate === 'done' && isSameCustomer())
      ServiceContext.getState().setDonateNotification(AppTexts.DDMP_Notification);
    // After a success the button leads home, while closing still goes back to the donation page.
    // For the other two fates both go back there.
    return {
      theme: 'green',
      back: 'primary' as const,
      ...answers[fate],
      onPrimaryAction: fate === 'done' ? () => navigation.navigate('TabHome') : goBack,
      onClose: goBack,
    };
  }
  return <ProcessingPage theme="green" {...loading} work={send} />;
}
