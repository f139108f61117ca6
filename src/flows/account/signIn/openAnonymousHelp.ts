import { SDKContext } from '../../../client/SDKContext';
import { resetAppState } from '../../../start/resetAppState';
import { EventBus, SHOW_HELP_WIDGET } from '../../../stores/EventBus';

/** The help of pages that stand before a locked app. Whoever holds the phone must not read the customer's conversations. */
export async function openAnonymousHelp() {
  if (SDKContext.getState().halmAuthCredentialsRef.current) await resetAppState();
  EventBus.getInstance().fireEvent(SHOW_HELP_WIDGET);
}
