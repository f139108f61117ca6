import { type ErrorResponseMap, ErrorResponseMapDefs } from './failures/ErrorResponseMapDefs';

/** A failed request of the HTTP client, as far as a failure is read from it. */
export type FailedRequest = {
  code?: string;
  name?: string;
  __CANCEL__?: boolean;
  response?: { status?: number; data?: any };
};
type ContentFailure = { message?: string; details?: { errors?: unknown } };

/** The app's own statuses: no reply came, the identity check timed out, the request was never sent. */
export const OwnStatus = { NO_REPLY: 0, ABANDONED: 499, NOT_SENT: 503 } as const;

const { Defaults } = ErrorResponseMapDefs;
const isCancelled = ({ code, name, __CANCEL__ }: FailedRequest) =>
  Boolean(__CANCEL__) || code === 'ERR_CANCELED' || name === 'AbortError';

/** A failure can hold itself, which has no JSON text; explaining it must not fail as well. */
function asText(value: unknown) {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}

function explainLookup(data: any): string {
  if (!data) return '';
  return data.messages ?? data.error?.description ?? data.fault?.faultstring ?? asText(data);
}

/** Why an operation failed. `message` is shown to the customer as it is. */
export class ErrorResponse {
  static readonly DefaultErrorResponseMap = Defaults;

  constructor(
    readonly message: string,
    /** Of the reply, or an `OwnStatus`. */
    readonly statusCode: number,
    /** The service's own explanation. */
    readonly detail: string = '',
  ) {}

  private with(detail: string) {
    return new ErrorResponse(this.message, this.statusCode, detail);
  }

  static NetworkError() {
    return new ErrorResponse('Network Error', OwnStatus.NOT_SENT);
  }

  static ConstructFromHttpError(table: ErrorResponseMap, failure: FailedRequest) {
    if (isCancelled(failure)) return new ErrorResponse(Defaults[OwnStatus.ABANDONED], OwnStatus.ABANDONED);
    const status = failure.response?.status || OwnStatus.NO_REPLY;
    const texts: ErrorResponseMap = { ...Defaults, ...table };
    return new ErrorResponse((status && texts[status]) || Defaults[500], status);
  }

  static ConstructHALMErrorResponse(table: ErrorResponseMap, failure: FailedRequest) {
    return ErrorResponse.ConstructFromHttpError(table, failure).with(failure.response?.data?.message || '');
  }

  static ConstructPSMAErrorResponse(table: ErrorResponseMap, failure: FailedRequest) {
    return ErrorResponse.ConstructFromHttpError(table, failure).with(explainLookup(failure.response?.data));
  }

  static ConstructContentfulErrorResponse(error: ContentFailure) {
    const whole = asText(error);
    return new ErrorResponse(error?.message || whole, 0, (error?.details?.errors as string) ?? whole);
  }
}
