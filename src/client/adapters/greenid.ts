import { Address, ErrorResponseFactory, ErrorResponseMapDefs, GreenId, GreenIdStatus } from '../../models/SDKModels';
import type { HttpReply } from '../../native/http';
import { attempt, payload } from '../attempt';
import type { HttpClient, RequestOptions } from '../http';
import type { Outcome } from '../Outcome';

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

export type GreenIdOperations = {
  getStatus(email: string): Outcome<GreenIdStatus>;
  register(customer: GreenIdRegistration): Outcome<GreenId>;
  getSources(verificationId: string): Outcome<GreenId>;
  getFields(verificationId: string, sourceId: string): Outcome<GreenId>;
  saveFields(input: GreenIdInput): Outcome<GreenId>;
};

const { VerifyIdFields, VerifyIdRegister, VerifyIdSaveFields, VerifyIdSources, VerifyIdStatus } = ErrorResponseMapDefs;
const failure = ErrorResponseFactory.HALM;

/** The identity service takes longer than the back end itself. */
const TIMEOUT = 20000;

/** The identity service's refusals arrive with status 200 and the true status in the body's `code`. */
const statusOf = ({ status, data }: HttpReply): number => (status === 200 ? data?.code || 200 : status);

export const createHALMGreenIdAdapter = (http: HttpClient): GreenIdOperations => {
  async function send(work: (options: RequestOptions) => Promise<HttpReply>) {
    const abandoned = new AbortController();
    const timer = setTimeout(() => abandoned.abort(), TIMEOUT);
    try {
      const reply = await work({ timeout: 0, signal: abandoned.signal, statusOf });
      return { ...payload(reply), message: reply.data.message };
    } finally {
      clearTimeout(timer);
    }
  }
  const get = (url: string, params: object) => send((options) => http.get(url, { ...options, params }));

  return {
    getStatus: (email) =>
      attempt(() => get('greenid/status', { email }).then(GreenIdStatus.Construct), failure(VerifyIdStatus)),
    register: ({ address, ...customer }) =>
      attempt(() => {
        const data = { ...customer, address: address ? Address.MapToHALMAddress(address) : undefined };
        return send((options) => http.post('greenid/register', data, options)).then(GreenId.Construct);
      }, failure(VerifyIdRegister)),
    getSources: (verificationId) =>
      attempt(() => get('greenid/sources', { verificationId }).then(GreenId.Construct), failure(VerifyIdSources)),
    getFields: (verificationId, sourceId) =>
      attempt(
        () => get('greenid/fields', { verificationId, sourceId }).then(GreenId.Construct),
        failure(VerifyIdFields),
      ),
    saveFields: (input) =>
      attempt(
        () => send((options) => http.put('greenid/fields', input, options)).then(GreenId.Construct),
        failure(VerifyIdSaveFields),
      ),
  };
};
