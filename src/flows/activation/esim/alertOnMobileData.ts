import type { AppNavigation } from '../../../base/routeParams';
import { getConnection } from '../../../native/network';

/**
 * eSIMs need Wi-Fi: on mobile data an alert opens in place of the step, and this gives true. The alert offers to
 * `proceed` all the same, where that is possible.
 */
export async function alertOnMobileData(
  navigation: Pick<AppNavigation, 'navigate'>,
  key: 'setup' | 'activation',
  proceed?: () => void,
) {
  const { type } = await getConnection();
  if (type !== 'cellular') return false;
  navigation.navigate('WifiAlertPage', { key, onSecondaryAction: proceed });
  return true;
}
