import type { Customer } from './Customer';
import type { World } from './World';

/** The email whose link proves that an address is the customer's. */
export function sendVerification(world: World, customer: Customer) {
  const token = world.issue('verify', customer);
  world.send({
    kind: 'Email',
    to: customer.email,
    subject: 'Verify your email address',
    link: { tarvel_app_screen_name: 'ActivateEmailVerifiedPage', tarvel_app_custom_data: token },
  });
}

/** Whether the switch of a number waits for the customer's answer. */
export function awaitsSMS({ service }: Customer) {
  const { activationInProgress, activationFailed, portin } = service ?? {};
  return Boolean(activationInProgress && !activationFailed && portin && !portin.prePortSuccessTstamp);
}

/** The SMS in which the customer confirms the switch of a number. Only the newest one can be answered. */
export function sendPortSMS(world: World, { id, service }: Customer) {
  for (const earlier of world.outbox) if (earlier.portOf === id) earlier.portOf = undefined;
  const subject = 'Reply 7305 to bring your number to tarvel';
  world.send({ kind: 'SMS', to: service!.portin!.msisdn!, subject, portOf: id });
}
