import { localStorageService as storage } from '../../../client/localStorageService';
import { resetAppState } from '../../../start/resetAppState';
import { openHelp } from '../../../stores/EventBus';

/** The help of pages that stand before a locked app. Whoever holds the phone must not read the customer's conversations. */
export async function openAnonymousHelp() {
  if (await storage.getIsLocked()) await resetAppState();
  openHelp();
}
