import { sandboxForTests } from '../../../sandbox/forTests';
import { SDKContext } from '../../client/SDKContext';
import { GreenId, GreenIdStatus, Success } from '../../models/SDKModels';
import { AccountContext } from '../account/AccountContext';
import { GreenIdContext } from './GreenIdContext';

const sandbox = sandboxForTests();
const check = () => GreenIdContext.getState();
const { clientRef } = SDKContext.getState();

beforeEach(async () => {
  await sandbox.signIn('idris');
  await AccountContext.getState().getAccount(true);
});
afterEach(() => {
  AccountContext.getState().resetState();
  check().resetState();
});

it('goes on from a registration, whatever a question from before it still answers', async () => {
  const registration = check().register();
  const getGreenIdStatus = async () => {
    await registration;
    return Success(GreenIdStatus.ConstructEmpty());
  };
  clientRef.current = { ...clientRef.current, getGreenIdStatus };
  await check().getStatus();
  expect(check().status).toMatchObject({ verificationId: expect.stringMatching(/./), status: 'IN_PROGRESS' });
});

it('spends no attempt when it was not told what to send', async () => {
  await check().register();
  clientRef.current = { ...clientRef.current, getGreenIdFields: async () => Success(GreenId.ConstructEmpty()) };
  expect((await check().saveMedicareCard()).getFailure()?.message).toMatch(/./);
  expect(sandbox.world.log.filter(({ request }) => request.startsWith('PUT'))).toEqual([]);
});
