/*
 * Gives test builds what a real customer would get by SMS or e-mail, and lets them push a port or
 * an activation along. Two routes find the customer by the phone number in the body, two by the
 * bearer token in the Authorization header, and the e-mail route searches the outbox directly.
 * Changes act on the shared `world`, so the next request to the sandbox sees them.
 */
import { Hono } from 'hono';
import type { StatusCode } from 'hono/utils/http-status';
import { finishActivation, portEvent } from '../world/changes';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';

/** The test-support service, which the developer menu and the security-code page of test builds call. */
export function helper(world: World) {
  const app = new Hono();
  const findByNumber = (msisdn: string) => {
    const customer = world.customers.find(({ service }) => service?.msisdn === msisdn);
    if (!customer) throw new Refusal(404, 'No service with this number');
    return customer;
  };
  const whoAsks = (authorization?: string) => world.signedIn(authorization?.replace('Bearer ', ''));
  // A `Refusal` brings its own status, such as the 404 of `findByNumber`; any other error becomes
  // a 500.
  app.onError((error, c) => {
    const status = error instanceof Refusal ? error.status : 500;
    return c.json({ message: error.message }, status as StatusCode as 400);
  });

  app.get('/get-otp-token', (c) => {
    const { service, email } = whoAsks(c.req.header('Authorization'));
    // Codes go to the phone number once there is a service, and before that to the e-mail address.
    const to = service?.msisdn ?? email;
    return c.json({ data: { code: world.outbox.find((message) => message.code && message.to === to)?.code } });
  });
  app.get('/verify-email-token', (c) => {
    const email = c.req.query('email');
    const page = 'ActivateEmailVerifiedPage';
    // Other messages to the same address may carry links too, so the target page must match as
    // well.
    const sent = world.outbox.find(({ to, link }) => to === email && link?.tarvel_app_screen_name === page);
    return c.json({ data: { token: sent?.link?.tarvel_app_custom_data } });
  });
  app.post('/update-port-status', async (c) => {
    const { msisdn, event } = await c.req.json();
    portEvent(findByNumber(msisdn), event, world);
    return c.json({ data: true });
  });
  app.post('/complete-activation', async (c) => {
    const { msisdn } = await c.req.json();
    finishActivation(findByNumber(msisdn));
    return c.json({ data: true });
  });
  app.post('/toggle-roaming-flag', (c) => {
    const { service } = whoAsks(c.req.header('Authorization'));
    // Without a service nothing is toggled, and JSON leaves the undefined `data` out of the reply.
    if (service) service.isRoaming = !service.isRoaming;
    return c.json({ data: service?.isRoaming });
  });
  return app;
}
