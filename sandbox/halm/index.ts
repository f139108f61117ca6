import { Hono } from 'hono';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { account } from './account';
import { auth } from './auth';
import { greenid } from './greenid';
import { history } from './history';
import { order } from './order';
import { payment } from './payment';
import { products } from './products';
import type { Ask, Route } from './route';
import { service } from './service';
import { signup } from './signup';

const routes = [...auth, ...account, ...order, ...signup, ...products, ...payment, ...service, ...history, ...greenid];
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const unknownNames = (sent: object, known?: string[]) =>
  known || Array.isArray(sent)
    ? Object.keys(sent).filter((name) => !Array.isArray(sent) && !known?.includes(name))
    : [];

/** The operator's back end: every operation of the app, under the back end's own rules. */
export function halm(world: World) {
  const app = new Hono();

  const answer = async (route: Route, ask: Ask) => {
    const { outOfOrder } = world.switches;
    if (outOfOrder && route.path.startsWith(outOfOrder)) throw new Refusal(503, 'Out of order');
    const strange = [...unknownNames(ask.query, route.query ?? []), ...unknownNames(ask.body, route.fields)];
    if (strange.length) throw new Refusal(400, `Unknown: ${strange.join(', ')}`, { code: -1 });
    if (!route.isOpen) ask.customer = world.signedIn(ask.token);
    return route.answer(ask);
  };

  for (const route of routes) {
    app.on(route.method, `/${route.path}`, async (c) => {
      const { delay, dropsReplies } = world.switches;
      await pause(delay);
      if (dropsReplies) await pause(120000);
      const entry = { at: new Date().toISOString(), request: `${route.method} ${route.path}`, status: 200 };
      world.log.push(entry);
      const ask = {
        world,
        token: c.req.header('Authorization')?.replace('Bearer ', ''),
        query: c.req.query(),
        body: await c.req.json().catch(() => ({})),
        params: c.req.param(),
        origin: new URL(c.req.url).origin,
      } as Ask;
      try {
        const data = (await answer(route, ask)) as { unknown?: string } | undefined;
        const message = data?.unknown ? `No validation record found with email: ${data.unknown}` : undefined;
        return c.json({ data: data ?? null, message });
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        const { status, message, extra } = error;
        // Names that no operation sends, and requests that nothing answers, are faults of the app.
        Object.assign(entry, { status, note: message, isError: extra.code === -1 || undefined });
        return c.json({ message, ...extra }, status as 400);
      }
    });
  }

  app.get('/download/:file', (c) => {
    world.signedIn(c.req.header('Authorization')?.replace('Bearer ', ''));
    return c.body(invoice(c.req.param('file')), 200, { 'Content-Type': 'application/pdf' });
  });

  app.all('*', (c) => {
    const request = `${c.req.method} ${new URL(c.req.url).pathname}`;
    world.log.push({ at: new Date().toISOString(), request, status: 404, isError: true, note: 'No such operation' });
    return c.json({ message: 'No such operation' }, 404);
  });
  return app;
}

/** The smallest PDF that shows a line of text. */
const invoice = (name: string) => `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>endobj
4 0 obj<</Length 70>>stream
BT /F1 14 Tf 30 120 Td (Tarvel tax invoice ${name}) Tj ET
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>
%%EOF`;
