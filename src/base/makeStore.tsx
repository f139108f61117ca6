import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { createStore, type StateCreator, useStore } from 'zustand';

type Options<State extends object, Derived extends object> = {
  /** The store's name, such as "BuyContext". */
  name: string;
  /** The property under which the consumer wrapper hands the store to a screen, such as "buyContext". */
  property: string;
  /** State and operations. Operations are plain functions and run without a screen. */
  create: StateCreator<State>;
  /** Values that follow from the state; computed once for each state, never kept in it. */
  derive?: (state: State) => Derived;
  /** A hook that lives as long as the provider: listeners and timers of the store. */
  useLife?: () => void;
};

/** Makes one app-wide store with its provider, its two wrappers and its accessor. */
export function makeStore<State extends object, Derived extends object = object>({
  name,
  property,
  create,
  derive,
  useLife,
}: Options<State, Derived>) {
  type Value = State & Derived;
  const store = createStore<State>()(create);
  let seen: { state: State; value: Value } | undefined;
  const view = (state: State): Value => {
    if (seen?.state !== state) seen = { state, value: { ...state, ...derive?.(state) } as Value };
    return seen.value;
  };

  const Inside = createContext(false);
  function Provider({ children }: { children?: ReactNode }) {
    useLife?.();
    return <Inside.Provider value={true}>{children}</Inside.Provider>;
  }

  /** The whole value, or what the selector takes from it: then the screen is drawn again only when that changes. */
  function useValue(): Value;
  function useValue<Part>(selector: (value: Value) => Part): Part;
  function useValue<Part>(selector?: (value: Value) => Part) {
    if (!useContext(Inside)) throw new Error(`${name}.Consumer must be used within a ${name}.Provider`);
    return useStore(store, (state) => (selector ? selector(view(state)) : view(state)));
  }

  const withProvider =
    <Props extends object>(Screen: ComponentType<Props>) =>
    (props: Props) => (
      <Provider>
        <Screen {...props} />
      </Provider>
    );

  const withConsumer = (Screen: ComponentType<any>) =>
    function Consumer(props: object) {
      const handed = { [property]: useValue() };
      return <Screen {...handed} {...props} />;
    };

  return {
    /** The store for code without a screen. */
    context: { getState: () => view(store.getState()), setState: store.setState, subscribe: store.subscribe },
    Provider,
    withProvider,
    withConsumer,
    useValue,
  };
}
