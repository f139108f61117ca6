/*
 * Lets the sandbox's page and the tests steer and watch a `World`: list the customers, make events
 * happen to them, set switches, choices and mishaps, and read the outbox, log and reports.
 * Handlers work on the one `world` they are given and change it in place. Input with a fixed set
 * of values is checked first and refused as a whole.
 */
import { Hono } from 'hono';
import { Refusal } from '../world/Refusal';
import { World } from '../world/World';
import { events, eventsFor } from './events';
import { allRequests, goesWrong } from './goesWrong';

/** After these, the same purchase is a new one. */
const endMonths = ['A week passes', 'End the month', 'Renewal not paid'];
const choices = ['success', 'failure', 'cancel', 'slow'];

/** The controls of the sandbox's page, and of the journeys. */
export function peopleAPI(world: World) {
  const app = new Hono();
  // Unlike the helper service, this one answers 400 for any `Refusal`, whatever status it carries.
  app.onError((error, c) => c.json({ message: error.message }, error instanceof Refusal ? 400 : 500));

  app.get('/customers', (c) =>
    c.json(
      world.customers.map((customer) => {
        const { id, about, email, password, account } = customer;
        const { firstName, lastName } = account.relatedParty;
        // Lists just the events that fit at this moment, so the list has to be fetched again after
        // each event.
        return { id, name: `${firstName} ${lastName}`, about, email, password, events: eventsFor(customer) };
      }),
    ),
  );
  app.post('/customers/:id/events', async (c) => {
    const customer = world.customers.find(({ id }) => id === Number(c.req.param('id')));
    const { event } = await c.req.json();
    // Checked again here because the customer may have changed since the list was fetched. It also
    // keeps out unknown names, for which `events[event]` would be undefined.
    if (!customer || !eventsFor(customer).includes(event)) throw new Refusal(400, 'This can’t happen now');
    events[event].happen(customer, world);
    if (endMonths.includes(event)) world.forgetPurchases(customer);
    return c.json({});
  });

  app.get('/outbox', (c) => c.json(world.outbox));
  app.get('/log', (c) => c.json(c.req.query('errors') ? world.log.filter(({ isError }) => isError) : world.log));

  app.get('/switches', (c) => c.json(world.switches));
  app.post('/switches', async (c) => {
    const changes = await c.req.json();
    const known: object = world.switches;
    // The new value must have the type of the present one: a switch that holds a number takes
    // 60000 but not '60000'. `hasOwn` keeps out inherited names such as `toString`.
    const isKnown = ([name, value]: [string, unknown]) =>
      Object.hasOwn(known, name) && typeof value === typeof known[name as keyof typeof known];
    // All entries are checked before the first is assigned, so one bad entry leaves every switch
    // as it was.
    if (!Object.entries(changes).every(isKnown)) throw new Refusal(400, 'No such switch or value');
    return c.json(Object.assign(world.switches, changes));
  });
  app.get('/requests', (c) => c.json(allRequests));
  app.get('/mishap', (c) => c.json(world.mishap));
  app.post('/mishap', async (c) => {
    const { request, kind, ...more } = await c.req.json();
    const { goWrong, goRight } = goesWrong(world);
    // A body without a request calls the mishap off.
    if (request) goWrong(request, kind, more);
    else goRight();
    return c.json({});
  });
  app.post('/expire-tokens', (c) => {
    world.expireAccessTokens();
    return c.json({});
  });
  app.post('/expire-messages', (c) => {
    world.expireMessages();
    return c.json({});
  });
  app.post('/reset', (c) => {
    // Copies a fresh world into the same object, because the handlers hold on to this one; a new
    // object in its place would not reach them. The switches go back to their values from the
    // start.
    Object.assign(world, new World(world.startSwitches));
    return c.json({});
  });

  app.get('/choices', (c) => c.json(world.choices));
  app.post('/choices', async (c) => {
    const changes = await c.req.json();
    if (!Object.values(changes).every((choice) => choices.includes(choice as string))) {
      throw new Refusal(400, `A choice is one of ${choices.join(', ')}`);
    }
    return c.json(Object.assign(world.choices, changes));
  });
  app.get('/reports', (c) => c.json(world.reports));
  app.post('/reports', async (c) => {
    // The body must be a list, as its items are added one by one.
    world.reports.push(...(await c.req.json()));
    return c.json({});
  });
  return app;
}
