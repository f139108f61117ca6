import { AppTexts } from '../../../base/AppTexts';
import { NavigationService } from '../../../base/NavigationService';
import { savePdf } from '../../../native/files';
import type { Pdf } from '../../../native/files/types';
import { checkPermission, requestPermission } from '../../../native/permissions';

const notAllowed = {
  theme: 'salmon',
  iconRef: 'sphere',
  title: AppTexts.BHVIP_PermissionErrorTitle,
  subtitle: AppTexts.BHVIP_PermissionErrorSubtitle,
  primaryButton: AppTexts.BHVIP_PermissionErrorPrimaryButton,
};

/** Phones without storage to write to offer no download. */
export const checkCanDownload = async () => (await checkPermission('storage')) !== 'unavailable';

/** Saves an invoice. Whoever refuses the permission is asked again with the next press, not before. */
export async function saveInvoice(invoice: Pdf) {
  let status = await checkPermission('storage');
  if (status === 'denied') status = await requestPermission('storage');
  if (status === 'granted') await savePdf(invoice);
  if (status === 'blocked') NavigationService.navigate('DynamicModalPage', { config: notAllowed });
}
