type Store<State> = { getState(): State; subscribe(listener: () => void): () => void };

/** Resolves as soon as the store's state is as it should be; at once when it is already. */
export const untilState = <State>(store: Store<State>, isSo: (state: State) => boolean) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!isSo(store.getState())) return;
      stop();
      resolve();
    };
    const stop = store.subscribe(look);
    look();
  });
