import { untilInFront } from '../base/untilInFront';
import { wait } from '../base/wait';
import { currentAppState, onAppStateChange } from '../native/appState';
import { type HttpError, type HttpReply, type HttpRequest, send as sendOnce } from '../native/http';
import { untilConnected } from './untilConnected';

export type RepeatableRequest = HttpRequest & {
  /** Whether it may reach its service twice. By default only a GET may; those that send an e-mail or SMS say no. */
  isRepeatable?: boolean;
};

/**
 * A phone wakes before its line, and what is sent meanwhile gets lost. So after a return from the background, requests that
 * can't be repeated wait for the first reply to any other, a second at most.
 */
let untilAwake = Promise.resolve();
let hearReply = () => {};
let wasInBackground = false;
onAppStateChange((state) => {
  if (state === 'active' && wasInBackground) {
    const reply = new Promise<void>((resolve) => {
      hearReply = resolve;
    });
    untilAwake = Promise.race([reply, wait(1000)]);
  }
  if (state !== 'inactive') wasInBackground = state === 'background';
});

/**
 * Sends a request. If the connection broke and it may be repeated, it is sent again at once, and once more two seconds
 * later. Phones suspend an app that is left and break its connections: so if the app was left meanwhile, a timeout counts
 * as well, and the tries begin anew.
 */
export async function send(request: RepeatableRequest, earlierFailures = 0): Promise<HttpReply> {
  const { method = 'GET', isRepeatable = method === 'GET' } = request;
  if (!isRepeatable) await untilAwake;
  let wasLeft = currentAppState() !== 'active';
  const subscription = onAppStateChange(() => {
    wasLeft = true;
  });
  let failures = earlierFailures + 1;
  try {
    const reply = await sendOnce(request);
    hearReply();
    return reply;
  } catch (error) {
    const { code } = error as HttpError;
    if (code === 'ERR_REFUSED') hearReply();
    if (wasLeft) failures = 1;
    const isBroken = code === 'ERR_NETWORK' ? failures < 3 : code === 'ERR_TIMEOUT' && wasLeft;
    if (!isBroken || !isRepeatable) throw error;
  } finally {
    subscription.remove();
  }
  if (failures === 2) await wait(2000).then(untilConnected);
  await untilInFront();
  return send(request, failures);
}
