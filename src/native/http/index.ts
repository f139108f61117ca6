export type HttpRequest = {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** What stands behind the question mark. Parameters without a value are left out. */
  params?: object;
  headers?: Record<string, string>;
  /** Sent as JSON. */
  data?: unknown;
  /** Milliseconds until the whole reply must be there; 0 or nothing waits for ever. */
  timeout?: number;
  /** For services whose replies hold the true status in their body. */
  statusOf?: (reply: HttpReply) => number;
};
/** `data` is the body: what its JSON says, or else the text itself. */
export type HttpReply = { status: number; headers: Record<string, string>; data: any };

/**
 * A failed request. It holds nothing that was sent, such as tokens, passwords and addresses, since failures are reported.
 */
export class HttpError extends Error {
  constructor(
    override readonly message: string,
    readonly code: 'ERR_NETWORK' | 'ERR_TIMEOUT' | 'ERR_REFUSED',
    readonly response?: HttpReply,
  ) {
    super(); // enumerable, unlike an error's own message, so that copies keep it
  }
}

function addressOf({ url, params = {} }: HttpRequest) {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
}

function readBody(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function exchange(request: HttpRequest, signal: AbortSignal): Promise<HttpReply> {
  const { method, headers, data } = request;
  const hasBody = data !== undefined;
  const reply = await fetch(addressOf(request), {
    method,
    headers: {
      Accept: 'application/json',
      'Cache-Control': 'no-store', // no cache: addresses may hold a password
      ...(hasBody && { 'Content-Type': 'application/json' }),
      ...headers,
    },
    body: hasBody ? JSON.stringify(data) : undefined,
    signal,
  });
  // 503 is the app's own sign for "not sent", and a gateway may answer so after the request was carried out.
  const status = reply.status === 503 ? 504 : reply.status;
  const received: HttpReply = { status, headers: {}, data: readBody(await reply.text()) };
  reply.headers.forEach((value, name) => {
    received.headers[name] = value;
  });
  return received;
}

/**
 * Services send JSON, nothing, or a word for a success, such as "OK". Other text comes from a proxy and says nothing about
 * the request. Only an auth gateway may answer 401 in its own words.
 */
const isFromService = ({ status, data }: HttpReply) =>
  typeof data !== 'string' || !data.trim() || status === 401 || (status < 300 && /^\s*\w+\s*$/.test(data));

/** The failure of a request that never reached its service. */
export const notSent = (message: string) =>
  new HttpError(message, 'ERR_REFUSED', { status: 503, headers: {}, data: null });

/** A proxy's 4xx means that the request never reached its service. Otherwise it may have been carried out. */
function failureOnTheWay({ status }: HttpReply) {
  const message = `Something on the way answered with status ${status}`;
  return status >= 400 && status < 500 ? notSent(message) : new HttpError(message, 'ERR_NETWORK');
}

/** Sends a request. Whatever isn't a success becomes an `HttpError`. */
export async function send(request: HttpRequest): Promise<HttpReply> {
  const { timeout, statusOf = ({ status }) => status } = request;
  const ending = new AbortController();
  // Some phones don't abort the reading of a body.
  const ended = new Promise<never>((_, reject) => ending.signal.addEventListener('abort', reject));
  let timer: ReturnType<typeof setTimeout> | undefined;
  // A program that was too busy gets some turns more, on phones a frame each, to take a reply that lies ready.
  const endAfter = (delay: number, turns: number) => {
    timer = setTimeout(() => (turns ? endAfter(1, turns - 1) : ending.abort()), delay);
  };
  if (timeout) endAfter(timeout, 5);
  try {
    const reply = await Promise.race([exchange(request, ending.signal), ended]);
    if (!isFromService(reply)) throw failureOnTheWay(reply);
    const status = statusOf(reply);
    if (status >= 200 && status < 300) return { ...reply, status };
    throw new HttpError(`The service answered with status ${status}`, 'ERR_REFUSED', { ...reply, status });
  } catch (error) {
    if (error instanceof HttpError) throw error;
    if (ending.signal.aborted) throw new HttpError(`No reply within ${timeout} ms`, 'ERR_TIMEOUT');
    throw new HttpError('The service could not be reached', 'ERR_NETWORK');
  } finally {
    clearTimeout(timer);
  }
}
