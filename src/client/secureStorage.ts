import { Actioner, keyDefs } from '../base/Actioner';
import { wait } from '../base/wait';
import { Failure, type Result, Success } from '../models/SDKModels';
import type { SecureStore } from '../native/secureStore/types';

/** Some phones' stores fail for a moment. A token that isn't read or saved then would sign the customer out. */
const insist = <Answer>(ask: () => Promise<Answer>) =>
  ask()
    .catch(ask)
    .catch(() => wait(500).then(ask));

/** Texts by key in the phone's secure store. If that fails for good, values written in this run still hold. */
export function createSecureStorageClient(secureStore: SecureStore) {
  const written = new Map<string, string>();
  const refused = new Set<string>();
  /** Saves the latest value: by the retry it may have changed. */
  const save = async (key: string) => {
    const text = written.get(key);
    await (text ? secureStore.write(key, text) : secureStore.remove(key));
    refused.delete(key);
  };
  const setItem = async (key: string, text: string) => {
    written.set(key, text);
    try {
      await insist(() => save(key));
    } catch (error) {
      refused.add(key);
      throw error;
    }
    for (const other of refused) save(other).catch(() => {}); // there may be room for them again
  };
  return {
    getItem: async (key: string) => (await insist(async () => written.get(key) ?? secureStore.read(key))) || null,
    setItem,
    removeItem: (key: string) => setItem(key, ''), // which counts as none
  };
}

/** There is no entry. That is no fault: the store answered. */
export class MissingValue extends Error {
  constructor(key: string) {
    super(`Local storage holds no value for "${key}"`);
  }
}

/** The same with results: no operation rejects, and a fault of the phone's store is reported. */
export function createLocalStorageService(client: ReturnType<typeof createSecureStorageClient>) {
  async function attempt<Value>(work: () => Promise<Value>): Promise<Result<Value, Error>> {
    try {
      return Success(await work());
    } catch (error) {
      if (error instanceof MissingValue) return Failure(error);
      Actioner.trigger(keyDefs.ERROR, error);
      return Failure(new Error(String(error)));
    }
  }
  const done = () => true as const;

  return {
    get: (key: string) =>
      attempt(async () => {
        const text = await client.getItem(key);
        if (text === null) throw new MissingValue(key);
        return text;
      }),
    set: (key: string, text: string) => attempt(() => client.setItem(key, text).then(done)),
    clear: (key: string) => attempt(() => client.removeItem(key).then(done)),
  };
}
