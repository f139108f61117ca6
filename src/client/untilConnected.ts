import { untilState } from '../base/untilState';
import { RootContext } from './RootContext';

/** Resolves once the phone has a connection. */
export async function untilConnected() {
  await untilState(RootContext, ({ isConnected }) => isConnected);
}

/** The same, and tells whether there was none at first. */
export async function waitedForConnection() {
  if (RootContext.getState().isConnected) return false;
  await untilConnected();
  return true;
}
