import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { createStore, useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { sameList } from './sameList';

type Options<Held extends object, Operations extends object, Derived extends object> = {
  /** The store's name, such as "BuyContext". */
  name: string;
  /** The property under which the consumer wrapper hands the store to a screen, such as "buyContext". */
  property: string;
  /** What the store holds at first. */
  initial: Held;
  /** Plain functions over what is held; they run without a screen. */
  operations: (set: (part: Partial<Held>) => void, get: () => Held) => Operations;
  /** Values that follow from what is held; computed once for each state, never kept in it. */
  derive?: (held: Held) => Derived;
  /** Stores that `derive` reads as well. */
  follows?: { subscribe(listener: () => void): unknown }[];
  /** A hook that lives as long as the provider: listeners and timers of the store. */
  useLife?: () => void;
};

/** Makes one app-wide store with its provider, its two wrappers and its accessor. */
export function makeStore<Held extends object, Operations extends object, Derived extends object = object>({
  name,
  property,
  initial,
  operations,
  derive,
  follows = [],
  useLife,
}: Options<Held, Operations, Derived>) {
  type Value = Held & Operations & Derived;
  const store = createStore<Held & Operations>()((set, get) => ({
    ...initial,
    ...operations(set as (part: Partial<Held>) => void, get),
  }));
  for (const other of follows) other.subscribe(() => store.setState({})); // derives anew

  let seen: { state: Held & Operations; value: Value } | undefined;
  const view = (state: Held & Operations): Value => {
    if (seen?.state !== state) {
      const derived = Object.entries(derive?.(state) ?? {});
      const before = seen?.value as Record<string, unknown> | undefined;
      const lists = Object.fromEntries(derived.map(([name, part]) => [name, sameList(before?.[name], part)]));
      seen = { state, value: { ...state, ...lists } as Value };
    }
    return seen.value;
  };

  const Inside = createContext(false);
  function Provider({ children }: { children?: ReactNode }) {
    useLife?.();
    return <Inside.Provider value={true}>{children}</Inside.Provider>;
  }

  /** The named values, or what the selector returns. Re-renders only when that changes. */
  function useValue<Name extends keyof Value>(...names: [Name, ...Name[]]): Pick<Value, Name>;
  function useValue<Part>(selector: (value: Value) => Part): Part;
  function useValue(...wanted: any[]) {
    if (!useContext(Inside)) throw new Error(`${name}.Consumer must be used within a ${name}.Provider`);
    const select = (value: Value) =>
      typeof wanted[0] === 'function'
        ? wanted[0](value)
        : Object.fromEntries(wanted.map((part: keyof Value) => [part, value[part]]));
    return useStore(
      store,
      useShallow((state) => select(view(state))),
    );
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
      const handed = { [property]: useValue((value) => value) };
      return <Screen {...handed} {...props} />;
    };

  return {
    /** The store for code without a screen. */
    context: {
      getState: () => view(store.getState()),
      setState: (part: Partial<Held>) => store.setState(part as Partial<Held & Operations>),
      subscribe: (listener: () => void) => store.subscribe(listener),
    },
    Provider,
    withProvider,
    withConsumer,
    useValue,
  };
}
