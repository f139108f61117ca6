import { currentClient } from '../../client/currentClient';
import { isNotAboutInput } from '../../client/failureKinds';
import type { Result, Service } from '../../models/SDKModels';

/** The service's record, which all else waits for. Tried up to three times. */
export async function readService(client = currentClient(), tries = 3): Promise<Result<Service>> {
  const result = await client.getService();
  if (tries === 1 || result.isOk() || !isNotAboutInput(result.getFailure())) return result;
  return readService(client, tries - 1);
}
