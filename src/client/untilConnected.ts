import { untilState } from '../base/untilState';
import { RootContext } from './RootContext';

/** Resolves once the phone has a connection, and tells whether there was none at first. */
export async function untilConnected() {
  if (RootContext.getState().isConnected) return false;
  await untilState(RootContext, ({ isConnected }) => isConnected);
  return true;
}
