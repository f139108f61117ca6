import { untilInFront } from '../base/untilInFront';
import { currentAppState, onAppStateChange } from '../native/appState';
import { type HttpError, type HttpReply, type HttpRequest, send as sendOnce } from '../native/http';

export type RepeatableRequest = HttpRequest & {
  /** Whether it may reach its service twice. By default only a GET may; those that send an e-mail or SMS say no. */
  isRepeatable?: boolean;
};

/**
 * Sends a request, and retries it once if the connection broke and it may be repeated. Phones suspend an app that is left
 * and break its connections: so if the app was left meanwhile, a timeout counts as well, and no retry is the last.
 */
export async function send(request: RepeatableRequest, isRetry = false): Promise<HttpReply> {
  const { method = 'GET', isRepeatable = method === 'GET' } = request;
  let wasLeft = currentAppState() !== 'active';
  const subscription = onAppStateChange(() => {
    wasLeft = true;
  });
  try {
    return await sendOnce(request);
  } catch (error) {
    const { code } = error as HttpError;
    const isBroken = code === 'ERR_NETWORK' ? wasLeft || !isRetry : code === 'ERR_TIMEOUT' && wasLeft;
    if (!isBroken || !isRepeatable) throw error;
  } finally {
    subscription.remove();
  }
  await untilInFront();
  return send(request, true);
}
