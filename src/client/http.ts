import axios, {
  type AxiosInstance,
  type AxiosResponse,
  type CreateAxiosDefaults,
  type InternalAxiosRequestConfig,
} from 'axios';
import * as errorReporter from '../native/errorReporter';
import { userAgent } from './appInfo';
import { withoutSettings } from './withoutSettings';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** What stands in the path where it says {name}. It stays one segment, and out of all reports. */
    segments?: Record<string, string | number>;
  }
}

type Options = Pick<CreateAxiosDefaults, 'baseURL' | 'timeout' | 'headers'>;

const note = (category: 'request' | 'response', message: string, data?: object) =>
  errorReporter.breadcrumb({ category, message, data, level: 'log' });

function noteRequest(request: InternalAxiosRequestConfig) {
  const { baseURL, url, method, timeout, headers } = request;
  const server = headers.get('X-Server-Select');
  note('request', 'Request sent', { baseURL, 'X-Server-Select': server, url, method, timeout });
  return request;
}

function fillPath(request: InternalAxiosRequestConfig) {
  const { url = '', segments = {} } = request;
  request.url = url.replace(/{(\w+)}/g, (_, name) => {
    const text = String(segments[name]);
    // Encoding leaves dots alone, and these two would leave the path.
    if (text === '.' || text === '..') throw new Error('No such address');
    return encodeURIComponent(text);
  });
  return request;
}

function noteReply(reply: AxiosResponse) {
  if (reply.data) note('response', 'Reply received', { code: reply.data.code });
  return reply;
}

function noteFailure(error: unknown) {
  const reply = axios.isAxiosError(error) ? error.response : undefined;
  if (reply && reply.status < 500) {
    noteReply(reply);
  } else {
    const reported = withoutSettings(error) as { message?: string; response?: object };
    note('response', 'Request failed', reported.response);
    errorReporter.captureException(
      reported instanceof Error ? reported : Object.assign(new Error(reported.message), reported),
    );
  }
  return Promise.reject(error);
}

/** Makes an HTTP client whose requests and replies leave their trace with the error reporter, without their secrets. */
export function createHttpClient({ baseURL, timeout, headers }: Options): AxiosInstance {
  const client = axios.create({ baseURL, timeout, headers: { ...headers, ...userAgent } });
  // The last one added runs first.
  client.interceptors.request.use(fillPath);
  client.interceptors.request.use(noteRequest);
  client.interceptors.response.use(noteReply, noteFailure);
  return client;
}
