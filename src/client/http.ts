import * as errorReporter from '../native/errorReporter';
import type { HttpError, HttpReply, HttpRequest } from '../native/http';
import { userAgent } from './appInfo';
import { type RepeatableRequest, send } from './send';

type Defaults = { baseURL?: string; timeout?: number; headers?: Record<string, string> };
export type RequestOptions = Omit<RepeatableRequest, 'url' | 'method' | 'data'> & {
  /** Fills {name} in the path, as one segment. Left out of all reports. */
  segments?: Record<string, string | number>;
};
/** A request as it was sent; `path` is its address without the server's. */
export type SentRequest = RepeatableRequest & { path: string };
/** Answers a failed request with the reply of another try, or throws. */
export type Recovery = (error: HttpError, request: SentRequest) => Promise<HttpReply>;

const note = (category: 'request' | 'response', message: string, data?: object) =>
  errorReporter.breadcrumb({ category, message, data, level: 'log' });

function noteReply({ data }: HttpReply) {
  if (data) note('response', 'Reply received', { code: data.code });
}

function noteFailure(error: HttpError) {
  if (error.response && error.response.status < 500) {
    noteReply(error.response);
  } else {
    note('response', 'Request failed', error.response);
    errorReporter.captureException(error);
  }
}

const fillPath = (path: string, segments: Record<string, string | number> = {}) =>
  path.replace(/{(\w+)}/g, (_, name) => {
    const text = String(segments[name]);
    // Encoding keeps dots, and these two would lead out of the path.
    if (text === '.' || text === '..') throw new Error('No such address');
    return encodeURIComponent(text);
  });

/** Full addresses stay as they are. */
const join = (baseURL: string, path: string) =>
  /^https?:/.test(path) ? path : `${baseURL.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

/** Makes an HTTP client whose requests and replies leave their trace with the error reporter, without their secrets. */
export function createHttpClient({ baseURL = '', timeout, headers }: Defaults) {
  const defaults = { timeout, headers: { ...headers, ...userAgent } as Record<string, string> };
  let recover: Recovery = (error) => Promise.reject(error);

  async function request(method: HttpRequest['method'], url: string, data: unknown, options: RequestOptions = {}) {
    const { segments, ...own } = options;
    const path = fillPath(url, segments);
    const allHeaders = { ...defaults.headers, ...own.headers };
    const sent = { ...defaults, ...own, headers: allHeaders, method, path, url: join(baseURL, path), data };
    const server = allHeaders['X-Server-Select'];
    note('request', 'Request sent', { baseURL, 'X-Server-Select': server, url, method, timeout: sent.timeout });
    try {
      const reply = await send(sent);
      noteReply(reply);
      return reply;
    } catch (failure) {
      const error = Object.assign(failure as HttpError, { name: `${method} ${url}` }); // reports begin with it
      noteFailure(error);
      return recover(error, sent);
    }
  }

  return {
    defaults,
    get: (url: string, options?: RequestOptions) => request('GET', url, undefined, options),
    delete: (url: string, options?: RequestOptions) => request('DELETE', url, undefined, options),
    post: (url: string, data?: unknown, options?: RequestOptions) => request('POST', url, data, options),
    put: (url: string, data?: unknown, options?: RequestOptions) => request('PUT', url, data, options),
    patch: (url: string, data?: unknown, options?: RequestOptions) => request('PATCH', url, data, options),
    recoverWith(recovery: Recovery) {
      recover = recovery;
    },
  };
}
export type HttpClient = ReturnType<typeof createHttpClient>;
