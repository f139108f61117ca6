import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

export type Ask = {
  world: World;
  /** Who is signed in; absent on routes that need nobody. */
  customer: Customer;
  token?: string;
  query: Record<string, string>;
  body: any;
  params: Record<string, string>;
  /** The sandbox's own address. */
  origin: string;
  /** Goes beside the data of the reply. */
  message?: string;
};

export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Under the base address; ":name" takes one segment. */
  path: string;
  /** Works without a sign-in. */
  isOpen?: true;
  /** The names that the request may carry, "a.b" for one within another. Any other is an error of the app. */
  query?: string[];
  fields?: string[];
  /** What stands under `data` in the reply. Refusals are thrown. */
  answer(ask: Ask): unknown;
};

type Names = Pick<Route, 'isOpen' | 'query' | 'fields'>;
const route =
  (method: Route['method']) =>
  (path: string, names: Names, answer: Route['answer']): Route => ({ method, path, ...names, answer });

export const get = route('GET');
export const post = route('POST');
export const put = route('PUT');
export const patch = route('PATCH');
export const remove = route('DELETE');

export const within = (name: string, inner: string[]) => inner.map((field) => `${name}.${field}`);
/** For bodies that may hold anything. */
export const ANYTHING = ['*'];

/** The names in a request that the back end does not know. List items are checked under the list's name. */
export function findStrangeNames(sent: unknown, known: string[] = [], path = ''): string[] {
  if (known === ANYTHING) return [];
  if (Array.isArray(sent)) return sent.flatMap((item) => findStrangeNames(item, known, path));
  return Object.entries(sent ?? {}).flatMap(([name, value]) => {
    const full = path + name;
    if (known.includes(full)) return [];
    const hasInner = known.some((field) => field.startsWith(`${full}.`));
    return hasInner ? findStrangeNames(value, known, `${full}.`) : [full];
  });
}

/** One page of a list, as the back end cuts it. */
export function pageOf<Row>(rows: Row[], page = '0', size = 10) {
  const number = Number(page);
  const content = rows.slice(number * size, (number + 1) * size);
  const totalPages = Math.max(1, Math.ceil(rows.length / size));
  return {
    content,
    number,
    size,
    totalPages,
    totalElements: rows.length,
    numberOfElements: content.length,
    first: number === 0,
    last: number >= totalPages - 1,
  };
}
