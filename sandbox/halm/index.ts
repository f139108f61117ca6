/*
 * Joins the routes of all areas into one Hono app and takes each request through the same steps: a
 * log entry, a delay, the checks and the handler in `answer`, and a JSON reply. Handlers return
 * plain data or throw, and the thrown error decides the status. The `World` passed in holds the
 * state that handlers share between requests.
 */
import { Hono } from 'hono';
import type { StatusCode } from 'hono/utils/http-status';
import { mayGoWrong } from '../world/mishaps';
import { FOR_EVER, pause } from '../world/pause';
import { Misuse, Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { account } from './account';
import { auth } from './auth';
import { greenid } from './greenid';
import { history } from './history';
import { drawInvoice } from './invoice';
import { order } from './order';
import { payment } from './payment';
import { products } from './products';
import { type Ask, findStrangeNames, type Route } from './route';
import { service } from './service';
import { signup } from './signup';

const routes = [...auth, ...account, ...order, ...signup, ...products, ...payment, ...service, ...history, ...greenid];
const nameOf = ({ method, path }: Route) => `${method} ${path}`;
export const requests = routes.map(nameOf);
const readToken = (authorization?: string) => authorization?.replace('Bearer ', '');

/**
 * Names are checked before the sign-in, so an unknown field gives 400 even without a valid token.
 * On routes that aren't open, `ask.customer` is set here, and their handlers use it without a
 * check of their own.
 */
function answer(route: Route, ask: Ask) {
  const strange = [...findStrangeNames(ask.query, route.query), ...findStrangeNames(ask.body, route.fields)];
  if (strange.length) throw new Misuse(400, `Unknown: ${strange.join(', ')}`);
  if (!route.isOpen) ask.customer = ask.world.signedIn(ask.token);
  return route.answer(ask);
}

/** What else goes wrong was not foreseen: the request lacks a field, or the sandbox has a fault of its own. */
const asRefusal = (error: unknown) => (error instanceof Refusal ? error : new Misuse(500, `Broken: ${error}`));

/** The operator's back end: every operation of the app, under the back end's own rules. */
export function halm(world: World) {
  const app = new Hono();

  for (const route of routes) {
    app.on(route.method, `/${route.path}`, mayGoWrong(world, nameOf(route)), async (c) => {
      // Kept in a variable because the catch below adds the status and the note to this same
      // entry.
      const entry = world.note(nameOf(route));
      await pause(world.switches.delay);
      // A missing or unreadable JSON body becomes `{}`, so requests without a body pass the check
      // of names. The cast hides that `customer` is still absent.
      const ask = {
        world,
        token: readToken(c.req.header('Authorization')),
        query: c.req.query(),
        body: await c.req.json().catch(() => ({})),
        params: c.req.param(),
        origin: new URL(c.req.url).origin,
      } as Ask;
      let reply: { status: number; body: object };
      try {
        // A handler that returns nothing gives `data: null`, as JSON would leave out `undefined`.
        // The message is read after the handler has run, so a handler can still set it on `ask`.
        const data = (await answer(route, ask)) ?? null;
        reply = { status: 200, body: { data, message: ask.message } };
      } catch (error) {
        const refusal = asRefusal(error);
        const { status, message, extra } = refusal;
        const isError = refusal instanceof Misuse || undefined;
        Object.assign(entry, { status, note: message, isError });
        if (isError) console.error(`${entry.request}: ${message}`);
        reply = { status, body: { message, ...extra } };
      }
      // The work is done; it is the reply that gets lost.
      if (world.switches.dropsReplies) await pause(FOR_EVER);
      return c.json(reply.body, reply.status as StatusCode as 200);
    });
  }

  app.get('/download/:file', (c) => {
    const customer = world.signedIn(readToken(c.req.header('Authorization')));
    // The name must be `invoice-` and the id of one of this customer's own payments, the form that
    // the pdf route returns as `fileRef`: payment 42 is found as `invoice-42`.
    const payment = customer.payments.find(({ paymentId }) => c.req.param('file') === `invoice-${paymentId}`);
    if (!payment) throw new Refusal(404, 'No such file');
    return c.body(drawInvoice(customer, payment), 200, { 'Content-Type': 'application/pdf' });
  });
  // Errors of the download route come here, since it has no try of its own. Unlike the replies
  // above, this one leaves out `extra`.
  app.onError((error, c) => {
    const { status, message } = asRefusal(error);
    return c.json({ message }, status as StatusCode as 200);
  });
  return app;
}
