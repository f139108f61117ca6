/*
 * Gets the one-time code from the helper API with the token of the current credentials, and
 * reports a failed request before answering null.
 */
import { getHelperAPIClient } from '../../../client/getHelperAPIClient';
import { localStorageService } from '../../../client/localStorageService';
import { SDKContext } from '../../../client/SDKContext';
import * as errorReporter from '../../../native/errorReporter';

const TEST_ENVIRONMENTS = ['INTEGRATION', 'STAGING_MODEL'];

/** In test environments, whose SMS reach nobody, the code that was sent; elsewhere nothing. */
export async function readTestCode(): Promise<string | null> {
  // Stands outside the try: if the environment can't be read, the promise rejects instead of
  // giving null.
  if (!TEST_ENVIRONMENTS.includes(await localStorageService.getEnvironment())) return null;
  const { helperAPIURL, halmAuthCredentialsRef } = SDKContext.getState();
  const token = halmAuthCredentialsRef.current?.token;
  try {
    if (!helperAPIURL || !token) throw new Error('No way to ask for the security code');
    const reply = await getHelperAPIClient(token).get('/get-otp-token');
    // A number becomes text, so 123456 gives '123456'; a missing code becomes '' and ends as null.
    return String(reply.data.data?.code ?? '') || null;
  } catch (error) {
    errorReporter.captureException(error);
    return null;
  }
}
