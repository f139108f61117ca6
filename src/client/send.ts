import { untilInFront } from '../base/untilInFront';
import { wait } from '../base/wait';
import { currentAppState, onAppStateChange } from '../native/appState';
import { type HttpError, type HttpReply, type HttpRequest, send as sendOnce } from '../native/http';
import { waitedForConnection } from './untilConnected';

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

/** Whether a reply has come since the start or return, or a request has waited for the line in vain: no other waits then. */
let isLineKnown = false;

onAppStateChange((state) => {
  if (state === 'background') {
    wasInBackground = true;
    endWait(); // Android's timers stand still until the return
  }
  if (state !== 'active' || !wasInBackground) return;
  wasInBackground = false;
  isLineKnown = false;
  untilAwake = new Promise((resolve) => {
    endWait = resolve;
    setTimeout(resolve, 1000);
  });
});

function knowLine() {
  isLineKnown = true;
  endWait();
}

/**
 * Sends a request. If the connection broke and it may be repeated, it is sent again at once, and after a start or return
 * once more two seconds later. Phones suspend an app that is left and break its connections: so if the app was left
 * meanwhile, a timeout counts as well, and the tries begin anew, as they do after a time without a connection.
 */
export async function send(request: RepeatableRequest, tries = 1): Promise<HttpReply> {
  const { method = 'GET', isRepeatable = method === 'GET' } = request;
  if (!isRepeatable) await untilAwake;
  const isLastTry = tries >= (isLineKnown ? 2 : 3);
  let wasLeft = currentAppState() !== 'active';
  const subscription = onAppStateChange(() => {
    wasLeft = true;
  });
  try {
    const reply = await sendOnce(request);
    knowLine();
    return reply;
  } catch (error) {
    const { code } = error as HttpError;
    if (code === 'ERR_REFUSED') knowLine();
    const isBroken = code === 'ERR_NETWORK' ? wasLeft || !isLastTry : code === 'ERR_TIMEOUT' && wasLeft;
    if (!isBroken || !isRepeatable) {
      if (tries === 3) knowLine();
      throw error;
    }
    const wasOffline = tries === 2 && !wasLeft && (await wait(2000).then(waitedForConnection));
    await untilInFront();
    return send(request, wasLeft || wasOffline ? 2 : tries + 1); // anew, the try that broke counts as the first
  } finally {
    subscription.remove();
  }
}
