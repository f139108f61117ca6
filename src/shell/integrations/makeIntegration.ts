import type { ActionHandle } from '../../base/Actioner';

/** Passes what the app reports on to one outside service. */
export type Integration = { start(): void; stop(): void };

/** An integration owns the listeners that it registers. */
export function makeIntegration(register: () => ActionHandle[]): Integration {
  let handles: ActionHandle[] = [];
  const stop = () => {
    for (const handle of handles.splice(0)) handle.remove();
  };
  return {
    start() {
      stop(); // a second start must not report everything twice
      handles = register();
    },
    stop,
  };
}
