import { notSent } from '../native/http';
import type { AuthCredentials, AuthOperations } from './adapters/auth';
import type { HttpClient } from './http';
import { renewSession } from './renewSession';
import { send } from './send';

export type SignInHandling = {
  halmAuthCredentials?: AuthCredentials;
  /** Whether this is still the customer's sign-in: a reply can arrive after a logout. */
  isSignedInWith?: (credentials: AuthCredentials) => boolean;
  updateAuthCredentialsCb?: (credentials: AuthCredentials) => unknown;
  otpRedirectCb?: () => void;
  forceLogoutCb: () => unknown;
};

/** A 401 to these is final: the password is wrong, or it is part of the refresh, which must not wait for itself. */
const neverRefreshed = ['/auth/token/refresh', '/auth/name/validate', '/auth/login'];

/**
 * Refreshes, pending or done, by the access token that each replaced. A refresh token works only once, so late 401s, also
 * of an earlier client, share the refresh. The refresh token is no key: some back ends return the same one.
 */
const refreshes = new Map<string, Promise<AuthCredentials | null>>();
const REMEMBERED = 5;

async function refresh(credentials: AuthCredentials, auth: AuthOperations, handling: SignInHandling) {
  const { isSignedInWith = () => true, updateAuthCredentialsCb, forceLogoutCb } = handling;
  if (!isSignedInWith(credentials)) return null;
  const session = await renewSession(auth, credentials.refreshToken);
  if (!isSignedInWith(credentials)) return null;
  if (session === 'unknown') throw notSent('The sign-in could not be refreshed');
  if (session === 'over') {
    forceLogoutCb();
    return null;
  }
  const { token, refreshToken } = session;
  updateAuthCredentialsCb?.({ token, refreshToken });
  return { token, refreshToken };
}

function refreshOnce(credentials: AuthCredentials, auth: AuthOperations, handling: SignInHandling) {
  const { token } = credentials;
  const shared = refreshes.get(token) ?? refresh(credentials, auth, handling);
  refreshes.set(token, shared);
  shared.catch(() => refreshes.delete(token)); // without an answer, the next request tries again
  const [oldest] = refreshes.keys();
  if (refreshes.size > REMEMBERED) refreshes.delete(oldest);
  return shared;
}

/**
 * Answers two refusals of the back end for all its operations. 401: the access token ran out, so the token pair is
 * refreshed and the request sent once more. 412: the customer is asked for a security code, and the request fails.
 */
export function recoverFromRefusals(http: HttpClient, auth: AuthOperations, handling: SignInHandling) {
  const { halmAuthCredentials, otpRedirectCb } = handling;
  http.recoverWith(async (error, request) => {
    const status = error.response?.status;
    if (status === 401 && halmAuthCredentials && !neverRefreshed.includes(request.path)) {
      const fresh = await refreshOnce(halmAuthCredentials, auth, handling);
      if (!fresh) throw error;
      const headers = { ...request.headers, Authorization: `Bearer ${fresh.token}` };
      return send({ ...request, headers }); // without the client: a second refusal is final
    }
    const isCodeCheck = request.path === '/service/otp' && request.method === 'POST';
    if (status === 412 && !isCodeCheck) otpRedirectCb?.();
    throw error;
  });
}
