import { wait } from '../../base/wait';
import { appStart } from '../../start/appStart';

/** The first flow ended on an error page, or another start has begun: a link can't go on from there. */
export class NotStarted extends Error {}

/** Runs the first flow unless it has run, and gives its page some time to arrive. */
export async function startApp(arrival = 0) {
  if (appStart.isAppLoadedRef.current) return;
  const isSameStart = appStart.makeSameStartCheck();
  if (!(await appStart.runFirstFlow())) throw new NotStarted(); // at once: a new start would clear `hasFailed`
  await wait(arrival);
  if (!isSameStart()) throw new NotStarted();
}
