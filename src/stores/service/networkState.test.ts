/*
 * Checks how changes to caller ID and call forwarding reach the back end and how the store follows
 * the network afterwards. The first tests run against the sandbox in real time and look at its
 * services and its log. Those under 'after a change' use fake timers and replace methods of the
 * client, so that minutes of polling pass at once and the timestamps decide what counts as taken.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { NetworkServiceState } from '../../client/records/NetworkServiceState';
import { SDKContext } from '../../client/SDKContext';
import { ErrorResponse, Failure, Success } from '../../models/SDKModels';
import { ServiceContext } from './ServiceContext';

const sandbox = sandboxForTests({ networkTime: 0 });
const service = () => ServiceContext.getState();
afterEach(() => service().resetState());

const changes = () => sandbox.world.log.filter(({ request }) => request === 'PATCH service/network/status');

/** Until the network has taken a change, and another one would have come to the back end, too. */
async function untilSent() {
  const { network } = sandbox.customer('ada');
  const { lastUpdated } = network;
  // A new lastUpdated is the sign that a change has arrived; if it never moves, the loop goes on
  // until the test times out.
  while (network.lastUpdated === lastUpdated) await new Promise((resolve) => setTimeout(resolve, 10));
  await new Promise((resolve) => setTimeout(resolve, 100));
}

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
  // Kept as text, so that the comparison holds even if the sandbox changes these objects in place.
  const before = JSON.stringify(services);
  act(callForwardAllService!, callForwardUnansweredService!);
  // send sets the flag before its first await, so it is already on here although nothing was
  // awaited.
  expect(service().isSyncingNetworkState).toBe(true);
  await untilSent();
  const now = sandbox.customer('ada').network.services;
  const was = JSON.parse(before) as typeof now;
  // Collects each service that differs from before, so a rule that should have been left alone
  // shows up as an extra key.
  const changed = now.filter(
    (next) => JSON.stringify(next) !== JSON.stringify(was.find((s) => s.serviceName === next.serviceName)),
  );
  expect(Object.fromEntries(changed.map((s) => [s.serviceName, [s.isEnabled, s.cfToVoicemail]]))).toEqual(sent);
});

it('takes the first of two quick taps', async () => {
  await sandbox.signIn('ada');
  await service().hydrate();
  const rule = service().callForwardUnansweredService!;
  service().toggleServiceCFToVoicemail(rule);
  // Runs right after the toggle, finds isSyncingNetworkState on and returns without sending.
  service().updateServiceNoReplyConditionTimer(rule, 25);
  await untilSent();
  expect(changes()).toHaveLength(1);
});

describe('after a change', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Columns: the read that first brings a newer timestamp, the milliseconds until the store is
  // reset, and the reads expected. A read comes every 5000 ms: the third one ends the first case,
  // 120000 / 5000 gives 24 in the second, and 11000 leaves room for those at 5000 and 10000 in the
  // third.
  it.each([
    ['until the network has taken it', 3, 200000, 3],
    ['for two minutes at most', 99, 200000, 24],
    ['until the customer leaves', 99, 11000, 2],
  ])('reads the line again and again, %s', async (_, takenAtRead, leavesAfter, expected) => {
    const callerId = NetworkServiceState.Construct({ serviceName: 'CALLER_ID', isEnabled: true });
    let reads = 0;
    const { clientRef } = SDKContext.getState();
    clientRef.current = {
      ...clientRef.current,
      async getNetworkState() {
        reads += 1;
        // 100 equals the timestamp before the change, so polling goes on; 160 is later and ends
        // it.
        return Success({ lastUpdatedTimestamp: reads < takenAtRead ? 100 : 160, services: [callerId] });
      },
      updateNetworkState: async () => Success({ lastUpdatedTimestamp: 100 }),
    };
    ServiceContext.setState({ networkState: { lastUpdatedTimestamp: 100, services: [callerId] } });
    service().updateCallerIdService(callerId, { isEnabled: false });
    await jest.advanceTimersByTimeAsync(leavesAfter);
    service().resetState();
    // Long enough for 40 further reads if a timer had outlived the reset.
    await jest.advanceTimersByTimeAsync(200000);
    expect(reads).toBe(expected);
    expect(service().isSyncingNetworkState).toBe(false);
  });

  it('shows what the network has taken although the answer got lost', async () => {
    const callerId = (isEnabled: boolean) => NetworkServiceState.Construct({ serviceName: 'CALLER_ID', isEnabled });
    const { clientRef } = SDKContext.getState();
    clientRef.current = {
      ...clientRef.current,
      getNetworkState: async () => Success({ lastUpdatedTimestamp: 160, services: [callerId(false)] }),
      // A failure after which the change may still have been applied, so polling starts although
      // the flag goes off.
      updateNetworkState: async () => Failure(new ErrorResponse('No reply', 0)),
    };
    ServiceContext.setState({ networkState: { lastUpdatedTimestamp: 100, services: [callerId(true)] } });
    service().updateCallerIdService(callerId(true), { isEnabled: false });
    await jest.advanceTimersByTimeAsync(100);
    expect(service()).toMatchObject({ isSyncingNetworkState: false, callerIdService: { isEnabled: true } });
    // Passes the first poll at 5000 ms, whose later timestamp and services replace the old ones.
    await jest.advanceTimersByTimeAsync(6000);
    expect(service().callerIdService?.isEnabled).toBe(false);
  });

  it('keeps what it has read when an older answer comes later', async () => {
    const state = (isEnabled: boolean, lastUpdatedTimestamp: number) =>
      Success({
        lastUpdatedTimestamp,
        services: [NetworkServiceState.Construct({ serviceName: 'CALLER_ID', isEnabled })],
      });
    const { clientRef } = SDKContext.getState();
    // The first read is answered last: its older state arrives after 7000 ms, when the second has
    // already stored timestamp 160.
    const answers = [
      new Promise((resolve) => setTimeout(() => resolve(state(true, 100)), 7000)),
      Promise.resolve(state(false, 160)),
    ];
    clientRef.current = {
      ...clientRef.current,
      getNetworkState: () => answers.shift() as ReturnType<typeof clientRef.current.getNetworkState>,
    };
    void service().getNetworkState();
    await service().getNetworkState();
    await jest.advanceTimersByTimeAsync(8000);
    expect(service().callerIdService?.isEnabled).toBe(false);
  });
});
