import type { Customer } from './Customer';
import type { World } from './World';

/** The e-mail whose link proves that an address is the customer's. */
export function sendVerification(world: World, customer: Customer) {
  const token = world.issue('verify', customer);
  world.send({
    kind: 'E-mail',
    to: customer.email,
    subject: 'Verify your e-mail address',
    link: { tarvel_app_screen_name: 'ActivateEmailVerifiedPage', tarvel_app_custom_data: token },
  });
}
