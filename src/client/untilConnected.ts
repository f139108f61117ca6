import { RootContext } from './RootContext';

const isConnected = () => RootContext.getState().isConnected;

/** Resolves once the phone has a connection, and tells whether there was none at first. */
export async function untilConnected() {
  if (isConnected()) return false;
  await new Promise<void>((resolve) => {
    const stop = RootContext.subscribe(() => {
      if (!isConnected()) return;
      stop();
      resolve();
    });
  });
  return true;
}
