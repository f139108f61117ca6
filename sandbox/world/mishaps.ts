import type { Context, MiddlewareHandler, Next } from 'hono';
import type { StatusCode } from 'hono/utils/http-status';
import { FOR_EVER, pause } from './pause';
import type { World } from './World';

/** What goes wrong with one request of the app. */
export type Mishap = {
  /** As it stands in the log, such as "POST service/activate". */
  request: string;
  /**
   * "refused": with `status`. "lost": carried out, but the app gets no reply. "late": carried out once the app has given
   * up. "page": a page comes instead of the reply, as from a network that wants a sign-in.
   */
  kind: 'refused' | 'lost' | 'late' | 'page';
  status: number;
  /** How often it still happens; null: until it is called off. */
  times: number | null;
};

/** The app checks right after a timeout; the late request must come after that. */
const LATER = 1000;

/** Until the app has given up, or its phone has lost the connection. */
const untilGone = ({ req }: Context) =>
  Promise.race([
    pause(FOR_EVER),
    new Promise<void>((resolve) => {
      if (req.raw.signal.aborted) resolve();
      req.raw.signal.addEventListener('abort', () => resolve());
    }),
  ]);

/** Starts a reply, then drops the connection: browsers retry when nothing came. */
const cutOff = ({ env }: Context) =>
  new ReadableStream({
    start(reply) {
      reply.enqueue(new TextEncoder().encode('{'));
      setTimeout(() => env.outgoing.destroy(), 20);
    },
  });

const kinds: Record<Mishap['kind'], (c: Context, next: Next, status: number) => Promise<Response | undefined>> = {
  refused: async (c, _, status) => c.json({ message: 'Out of order' }, status as StatusCode as 200),
  async lost(c, next) {
    await next();
    c.res = undefined; // else its length would be promised again
    c.res = new Response(cutOff(c));
    return undefined;
  },
  async late(c, next) {
    await c.req.text(); // can't be read any more once the app has gone
    await untilGone(c);
    await pause(LATER);
    await next();
    return undefined;
  },
  page: async (c) => c.html('<!doctype html><title>Welcome</title><h1>Accept our terms to go online</h1>'),
};

/** Whether this is the request's turn to go wrong. */
function take(world: World, request: string) {
  const { mishap } = world;
  if (mishap?.request !== request) return null;
  if (mishap.times !== null) mishap.times -= 1;
  if (mishap.times === 0) world.mishap = null;
  return mishap;
}

/** Stands before whatever answers the request. */
export const mayGoWrong =
  (world: World, request: string): MiddlewareHandler =>
  async (c, next) => {
    const mishap = take(world, request);
    if (!mishap) return next();
    const { kind, status } = mishap;
    if (kind === 'refused' || kind === 'page') {
      world.note(request, { status: kind === 'page' ? 200 : status, note: `Goes wrong: ${kind}` });
      await pause(world.switches.delay);
    }
    return kinds[kind](c, next, status);
  };
