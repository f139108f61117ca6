import type { ErrorResponseMap } from '../../models/failures/ErrorResponseMapDefs';
import { Address, ErrorResponseFactory, ErrorResponseMapDefs, GreenId, GreenIdStatus } from '../../models/SDKModels';
import type { HttpError, HttpReply } from '../../native/http';
import { attempt, optionalPayload, payload } from '../attempt';
import type { HttpClient, RequestOptions } from '../http';

export type GreenIdRegistration = {
  firstName: string;
  lastName: string;
  email: string;
  address?: Address | null;
  dob: string;
};
export type GreenIdInput = {
  verificationId: string;
  sourceId: string;
  inputFields: { name: string; value: string }[];
};

const { VerifyIdFields, VerifyIdRegister, VerifyIdSaveFields, VerifyIdSources, VerifyIdStatus } = ErrorResponseMapDefs;

/** A timeout counts as cancelled here, which has its own status and text. */
const failure = (texts: ErrorResponseMap) => (error: HttpError) =>
  ErrorResponseFactory.HALM(texts)(error.code === 'ERR_TIMEOUT' ? { code: 'ERR_CANCELED' } : error);

/** The identity service's refusals arrive with status 200 and the true status in the body's `code`. */
const statusOf = ({ status, data }: HttpReply): number => (status === 200 ? data?.code || 200 : status);

/** The identity service takes longer than the back end itself. */
const options: RequestOptions = { timeout: 20000, statusOf };

const read = (reply: HttpReply) => ({ ...payload(reply), message: reply.data.message });

export const createHALMGreenIdAdapter = (http: HttpClient) => {
  const get = (url: string, params: object) => http.get(url, { ...options, params }).then(read);

  return {
    getStatus: (email: string) =>
      attempt(async () => {
        const reply = await http.get('greenid/status', { ...options, params: { email } });
        const status = GreenIdStatus.Construct({ ...optionalPayload(reply), message: reply.data.message });
        // Until the check has begun, a message may be all there is. Later, `payload` throws where no data came.
        if (status.hasStarted) payload(reply);
        return status;
      }, failure(VerifyIdStatus)),
    register: ({ address, ...customer }: GreenIdRegistration) =>
      attempt(() => {
        const data = { ...customer, address: address ? Address.MapToHALMAddress(address) : undefined };
        return http.post('greenid/register', data, options).then(read).then(GreenId.Construct);
      }, failure(VerifyIdRegister)),
    getSources: (verificationId: string) =>
      attempt(() => get('greenid/sources', { verificationId }).then(GreenId.Construct), failure(VerifyIdSources)),
    getFields: (verificationId: string, sourceId: string) =>
      attempt(
        () => get('greenid/fields', { verificationId, sourceId }).then(GreenId.Construct),
        failure(VerifyIdFields),
      ),
    saveFields: (input: GreenIdInput) =>
      attempt(
        () => http.put('greenid/fields', input, options).then(read).then(GreenId.Construct),
        failure(VerifyIdSaveFields),
      ),
  };
};
