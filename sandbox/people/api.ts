import { Hono } from 'hono';
import type { Customer } from '../world/Customer';
import { endPeriod, failRenewal, finishActivation, portEvent } from '../world/changes';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';

/** What time, luck and the network can do to a customer. */
const events: Record<string, (world: World, customer: Customer) => void> = {
  'Finish the activation': (_, customer) => finishActivation(customer),
  'SMS answered rightly': (_, customer) => portEvent(customer, 'SMS_SUCCESS'),
  'SMS answered wrongly': (_, customer) => portEvent(customer, 'SMS_FAIL'),
  'Number can’t be brought over': (_, customer) => portEvent(customer, 'PORT_FAIL'),
  'SIM delivered': (_, { order }) => {
    order.status = 'ARRIVED';
  },
  'End the month': (world, customer) => endPeriod(customer, world.nextId()),
  'Renewal not paid': (_, customer) => failRenewal(customer),
};

/** The controls of the sandbox's page, and of the journeys. */
export function peopleAPI(world: World) {
  const app = new Hono();
  app.onError((error, c) => c.json({ message: error.message }, error instanceof Refusal ? 400 : 500));

  app.get('/customers', (c) =>
    c.json(world.customers.map(({ id, about, email, password }) => ({ id, about, email, password }))),
  );
  app.get('/events', (c) => c.json(Object.keys(events)));
  app.post('/customers/:id/events', async (c) => {
    const customer = world.customers.find(({ id }) => id === Number(c.req.param('id')));
    const { event } = await c.req.json();
    if (!customer || !Object.hasOwn(events, event)) throw new Refusal(400, 'No such customer or event');
    events[event](world, customer);
    return c.json({});
  });

  app.get('/outbox', (c) => c.json(world.outbox));
  app.get('/log', (c) => c.json(c.req.query('errors') ? world.log.filter(({ isError }) => isError) : world.log));
  app.get('/switches', (c) => c.json(world.switches));
  app.post('/switches', async (c) => c.json(Object.assign(world.switches, await c.req.json())));
  app.post('/expire-tokens', (c) => {
    world.expireAccessTokens();
    return c.json({});
  });

  app.get('/choices', (c) => c.json(world.choices));
  app.post('/choices', async (c) => c.json(Object.assign(world.choices, await c.req.json())));
  app.get('/reports', (c) => c.json(world.reports));
  app.post('/reports', async (c) => {
    world.reports.push(...(await c.req.json()));
    return c.json({});
  });
  return app;
}
