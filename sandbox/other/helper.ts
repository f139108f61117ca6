import { Hono } from 'hono';
import { finishActivation, portEvent } from '../world/changes';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';

/** The test-support service, which the developer menu calls. */
export function helper(world: World) {
  const app = new Hono();
  const findByNumber = (msisdn: string) => {
    const customer = world.customers.find(({ service }) => [service?.msisdn, service?.portin?.msisdn].includes(msisdn));
    if (!customer) throw new Refusal(404, 'No service with this number');
    return customer;
  };
  app.onError((error, c) =>
    error instanceof Refusal
      ? c.json({ message: error.message }, error.status as 400)
      : c.json({ message: 'Broken' }, 500),
  );

  app.get('/get-otp-token', (c) => {
    const customer = world.signedIn(c.req.header('Authorization')?.replace('Bearer ', ''));
    const to = customer.service?.msisdn ?? customer.email;
    return c.json({ data: { code: world.outbox.find((message) => message.code && message.to === to)?.code } });
  });
  app.get('/verify-email-token', (c) => {
    const email = c.req.query('email');
    const message = world.outbox.find(({ to, link }) => to === email && link);
    return c.json({ data: { token: message?.link?.tarvel_app_custom_data } });
  });
  app.post('/update-port-status', async (c) => {
    const { msisdn, event } = await c.req.json();
    portEvent(findByNumber(msisdn), event);
    return c.json({ data: true });
  });
  app.post('/complete-activation', async (c) => {
    const { msisdn } = await c.req.json();
    finishActivation(findByNumber(msisdn));
    return c.json({ data: true });
  });
  app.post('/toggle-roaming-flag', (c) => {
    const { service } = world.signedIn(c.req.header('Authorization')?.replace('Bearer ', ''));
    if (service) service.isRoaming = !service.isRoaming;
    return c.json({ data: service?.isRoaming });
  });
  return app;
}
