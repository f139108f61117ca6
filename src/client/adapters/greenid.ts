import axios, { type AxiosAdapter, AxiosError, type AxiosInstance, type AxiosRequestConfig } from 'axios';
import { Address, ErrorResponseFactory, ErrorResponseMapDefs, GreenId, GreenIdStatus } from '../../models/SDKModels';
import { attempt, payload } from '../attempt';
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
const readTrueStatus: AxiosAdapter = async (request) => {
  const send = axios.getAdapter(axios.defaults.adapter);
  const reply = await send({ ...request, validateStatus: null });
  reply.config = request;
  if (reply.status === 200) reply.status = JSON.parse(reply.data).code || 200;
  if (reply.status >= 200 && reply.status < 300) return reply;
  const message = `Request failed with status code ${reply.status}`;
  throw new AxiosError(message, AxiosError.ERR_BAD_RESPONSE, request, reply.request, reply);
};

export const createHALMGreenIdAdapter = (http: AxiosInstance): GreenIdOperations => {
  async function send(request: AxiosRequestConfig) {
    const abandoned = new AbortController();
    const timer = setTimeout(() => abandoned.abort(), TIMEOUT);
    try {
      const limits = { timeout: 0, signal: abandoned.signal };
      const reply = await http.request({ ...request, ...limits, adapter: readTrueStatus });
      return { ...payload(reply), message: reply.data.message };
    } finally {
      clearTimeout(timer);
    }
  }

  return {
    getStatus: (email) =>
      attempt(
        () => send({ url: 'greenid/status', params: { email } }).then(GreenIdStatus.Construct),
        failure(VerifyIdStatus),
      ),
    register: ({ address, ...customer }) =>
      attempt(() => {
        const data = { ...customer, address: address ? Address.MapToHALMAddress(address) : undefined };
        return send({ method: 'post', url: 'greenid/register', data }).then(GreenId.Construct);
      }, failure(VerifyIdRegister)),
    getSources: (verificationId) =>
      attempt(
        () => send({ url: 'greenid/sources', params: { verificationId } }).then(GreenId.Construct),
        failure(VerifyIdSources),
      ),
    getFields: (verificationId, sourceId) =>
      attempt(
        () => send({ url: 'greenid/fields', params: { verificationId, sourceId } }).then(GreenId.Construct),
        failure(VerifyIdFields),
      ),
    saveFields: (input) =>
      attempt(
        () => send({ method: 'put', url: 'greenid/fields', data: input }).then(GreenId.Construct),
        failure(VerifyIdSaveFields),
      ),
  };
};
