import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { donate } from './donate';

const loading = { iconRef: 'loading', title: AppTexts.DDMP_Loading_Title, subtitle: AppTexts.DDMP_Loading_Subtitle };
const success = {
  iconRef: 'sale',
  title: AppTexts.DDMP_Success_Title,
  subtitle: AppTexts.DDMP_Success_Subtitle,
  primaryButton: AppTexts.DDMP_Success_Button,
};
const failure = {
  iconRef: 'error',
  title: AppTexts.DDMP_Failure_Title,
  subtitle: AppTexts.DDMP_Failure_Subtitle,
  primaryButton: AppTexts.DDMP_Failure_Button,
};

/** Sends a donation, once, and says how it went. */
export function DonateDataModalPage() {
  const navigation = useAppNavigation();
  const { dataToDonate } = useRouteParams<'DonateDataModalPage'>();
  const goBack = () => navigation.navigate('DonateDataPage');

  async function send() {
    const answer = { theme: 'green', back: 'primary' as const, onClose: goBack };
    if (!(await donate(dataToDonate))) return { ...answer, ...failure, onPrimaryAction: goBack };
    ServiceContext.getState().setDonateNotification(AppTexts.DDMP_Notification);
    return { ...answer, ...success, onPrimaryAction: () => navigation.navigate('TabHome') };
  }
  return <ProcessingPage theme="green" {...loading} work={send} />;
}
