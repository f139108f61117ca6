import { sandboxForTests } from '../../../sandbox/forTests';
import type { NetworkServiceState } from '../../client/records/NetworkServiceState';
import { ServiceContext } from './ServiceContext';

const sandbox = sandboxForTests({ networkTime: 0 });
const service = () => ServiceContext.getState();
afterEach(() => service().resetState());

type Action = (all: NetworkServiceState, unanswered: NetworkServiceState) => unknown;

/** Which services a change sends, as "name: enabled, to voicemail". At first only unanswered calls go to voicemail. */
it.each<[string, Action, Record<string, [isEnabled: boolean, toVoicemail: boolean]>]>([
  [
    'all calls to voicemail',
    (all) => service().toggleServiceAllCFToVoicemail(all),
    { CF_UNCONDITIONAL: [true, true], CF_NO_ANSWER: [false, true] },
  ],
  [
    'unanswered calls no more',
    (_, unanswered) => service().toggleServiceCFToVoicemail(unanswered),
    { CF_NO_ANSWER: [false, true] },
  ],
  [
    'unanswered calls after a longer time',
    (_, unanswered) => service().updateServiceNoReplyConditionTimer(unanswered, 30),
    { CF_NO_ANSWER: [true, true] },
  ],
])('forwards %s', async (_, act, sent) => {
  await sandbox.signIn('ada');
  await service().hydrate();
  const { callForwardAllService, callForwardUnansweredService } = service();
  const { services } = sandbox.customer('ada').network;
  const before = JSON.stringify(services);
  act(callForwardAllService!, callForwardUnansweredService!);
  expect(service().isSyncingNetworkState).toBe(true);
  await new Promise((resolve) => setTimeout(resolve, 100));
  const now = sandbox.customer('ada').network.services;
  const was = JSON.parse(before) as typeof now;
  const changed = now.filter(
    (next) => JSON.stringify(next) !== JSON.stringify(was.find((s) => s.serviceName === next.serviceName)),
  );
  expect(Object.fromEntries(changed.map((s) => [s.serviceName, [s.isEnabled, s.cfToVoicemail]]))).toEqual(sent);
});
