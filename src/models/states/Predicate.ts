type Test = (value: unknown) => boolean;

/** Tests of one field of a state table. `True` and `False` are strict: an absent field is neither. */
export const Predicate = {
  Any: (() => true) as Test,
  True: ((value) => value === true) as Test,
  False: ((value) => value === false) as Test,
  Truthy: ((value) => Boolean(value)) as Test,
  Falsy: ((value) => !value) as Test,
  Defined: ((value) => value !== undefined) as Test,
  Undefined: ((value) => value === undefined) as Test,
  Equals:
    (expected: unknown): Test =>
    (value) =>
      value !== undefined && value === expected,
  Gt:
    (limit: number): Test =>
    (value) =>
      value !== undefined && (value as number) > limit,
};

export const not =
  (test: Test): Test =>
  (value) =>
    !test(value);

export const or =
  (tests: Test[]): Test =>
  (value) =>
    tests.some((test) => test(value));

type Tests = Record<string, Test>;

/** Matches records against a table of states: the first state whose tests all accept the input, or none. */
export function getState<State extends string>(table: Record<State, Tests>) {
  const rows = Object.entries(table) as [State, Tests][];
  return (input: object): State | undefined =>
    rows.find(([, tests]) =>
      Object.entries(tests).every(([field, test]) => test((input as Record<string, unknown>)[field])),
    )?.[0];
}
