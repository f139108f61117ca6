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
let endWait = () => {};
let wasInBackground = false;

/** The circuit breaker: one request has waited for the line in vain, so others don't, until any reply or return. */
let isDown = false;

onAppStateChange((state) => {
  if (state === 'background') {
    wasInBackground = true;
    endWait(); // Android's timers stand still until the return
  }
  if (state !== 'active' || !wasInBackground) return;
  wasInBackground = false;
  isDown = false;
  const reply = new Promise<void>((resolve) => {
    endWait = resolve;
  });
  untilAwake = Promise.race([reply, wait(1000)]);
});

function hearReply() {
  isDown = false;
  endWait();
}

/**
 * Sends a request. If the connection broke and it may be repeated, it is sent again at once, and once more two seconds
 * later. Phones suspend an app that is left and break its connections: so if the app was left meanwhile, a timeout counts
 * as well, and the tries begin anew, as they do after a time without a connection.
 */
export async function send(request: RepeatableRequest, earlierFailures = 0): Promise<HttpReply> {
  const { method = 'GET', isRepeatable = method === 'GET' } = request;
  if (!isRepeatable) await untilAwake;
  let failures = earlierFailures + 1;
  let wasLeft = currentAppState() !== 'active';
  const subscription = onAppStateChange(() => {
    wasLeft = true;
  });
  try {
    const reply = await sendOnce(request);
    hearReply();
    return reply;
  } catch (error) {
    const { code } = error as HttpError;
    if (code === 'ERR_REFUSED') hearReply();
    const tries = isDown ? 2 : 3;
    const isBroken = code === 'ERR_NETWORK' ? wasLeft || failures < tries : code === 'ERR_TIMEOUT' && wasLeft;
    if (!isBroken || !isRepeatable) {
      isDown ||= code === 'ERR_NETWORK' && failures === 3;
      throw error;
    }
    const wasOffline = failures === 2 && !wasLeft && (await wait(2000).then(untilConnected));
    await untilInFront();
    if (wasLeft || wasOffline) failures = 1;
  } finally {
    subscription.remove();
  }
  return send(request, failures);
}
