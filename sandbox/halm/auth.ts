/*
 * Handles sign-in, passwords, security codes and the verification of email addresses. Codes and
 * tokens follow one path: `world.issue` makes one, a message delivers it, and a later request
 * redeems it. Failed sign-ins are counted in the world, and both a good sign-in and a password
 * reset clear the count.
 */
import type { Customer } from '../world/Customer';
import { sendVerification } from '../world/messages';
import { Refusal } from '../world/Refusal';
import { get, post, put, type Route, remove } from './route';

const TOO_MANY = 2;
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60000).toISOString();
const isAuthed = (otpExpiry: string | null) => Boolean(otpExpiry && Date.parse(otpExpiry) > Date.now());

function changePassword(customer: Customer, password: string) {
  // The present password counts as used, so a change to the same one is refused too. The refusal
  // comes before anything is written.
  const used = [...customer.oldPasswords, customer.password];
  if (used.includes(password)) throw new Refusal(409, 'Used before');
  Object.assign(customer, { password, oldPasswords: used });
}

export const auth: Route[] = [
  post('auth/login', { isOpen: true, fields: ['username', 'password'] }, ({ world, body }) => {
    const customer = world.findByEmail(body.username);
    // Counted by the name as typed, whether or not it has an account.
    const wrong = world.failedLogins.get(body.username) ?? 0;
    // Checked before the password: after five failures even the right one is refused, until a
    // reset clears the count.
    if (wrong >= 5) throw new Refusal(401, 'Too many attempts', { code: TOO_MANY });
    if (!customer || customer.password !== body.password) {
      world.failedLogins.set(body.username, wrong + 1);
      throw new Refusal(401, 'Wrong user name or password');
    }
    world.failedLogins.delete(body.username);
    return world.signIn(customer);
  }),
  remove('auth/logout', {}, ({ world, token }) => world.signOut(token)),
  post('auth/token/refresh', { isOpen: true, fields: ['refreshToken'] }, ({ world, body }) =>
    world.refresh(body.refreshToken),
  ),
  post('auth/name/validate', { isOpen: true, fields: ['firstName', 'lastName'] }, ({ body }) => {
    const names = Object.values(body) as string[];
    // One letter of any script is enough: "O'Brien" passes, "123" doesn't.
    if (names.some((name) => !/\p{L}/u.test(name))) throw new Refusal(400, 'Not a name');
    return { blocked: names.some((name) => /^test$/i.test(name)), action: 'NONE' };
  }),
  post('auth/validate', { isOpen: true, fields: ['username'] }, ({ world, body }) => {
    if (world.findByEmail(body.username)) throw new Refusal(400, 'This address has an account');
  }),
  get('auth/reset-password', { isOpen: true, query: ['username'] }, ({ world, query }) => {
    const customer = world.findByEmail(query.username);
    if (!customer) return; // whoever asks learns nothing about who has an account
    const token = world.issue('reset', customer);
    world.send({
      kind: 'Email',
      to: customer.email,
      subject: 'Reset your password',
      link: { tarvel_app_screen_name: 'ResetPasswordNewPasswordPage', tarvel_app_custom_data: token },
    });
  }),
  post('auth/reset-password', { isOpen: true, fields: ['newPassword', 'resetToken'] }, ({ world, body }) => {
    // This redemption keeps the token, so that a password refused with 409 can be followed by
    // another try. The token is spent below, once the change has worked.
    const { customer } = world.redeem('reset', body.resetToken, [404, 404], { keeps: true });
    changePassword(customer, body.newPassword);
    world.redeem('reset', body.resetToken, [404, 404]);
    world.failedLogins.delete(customer.email);
    world.signOutEverywhere(customer);
  }),
  get('auth/password/validate', { query: ['password'] }, ({ customer, query }) => {
    if (customer.password !== query.password) throw new Refusal(404, 'Wrong password');
  }),
  post('auth/password', { fields: ['currentPassword', 'newPassword'] }, ({ customer, body }) => {
    if (customer.password !== body.currentPassword) throw new Refusal(404, 'Wrong password');
    changePassword(customer, body.newPassword);
  }),
  get('service/otp/status', {}, ({ customer: { otpExpiry } }) => ({ otpExpiry, isAuthed: isAuthed(otpExpiry) })),
  get('service/otp', { query: ['force'] }, ({ world, customer }) => {
    // The value runs from 100000 to 999999, so it has six digits and no leading zero: a random 0.5
    // gives 550000. The code is issued for 5 minutes.
    const code = world.issue('code', customer, {
      minutes: 5,
      value: String(Math.floor(100000 + Math.random() * 900000)),
    });
    // Without a service there is no number to text, so the message goes to the email address.
    world.send({ kind: 'SMS', to: customer.service?.msisdn ?? customer.email, subject: 'Your security code', code });
  }),
  post('service/otp', { fields: ['otpToken'] }, ({ world, customer, body }) => {
    world.redeem('code', body.otpToken, [400, 410], { owner: customer });
    // Opens the 15 minutes in which `account/otp` gives out the account.
    customer.otpExpiry = inMinutes(15);
    return { otpExpiry: customer.otpExpiry };
  }),
  post('auth/verify-email', { isOpen: true, fields: ['verifyToken'] }, ({ world, body }) => {
    // `keeps` leaves the token in place, so a second use of the link meets the 409 below.
    const { customer } = world.redeem('verify', body.verifyToken, [417, 428], { keeps: true });
    if (customer.account.account.isEmailVerified) throw new Refusal(409, 'Already verified');
    customer.account.account.isEmailVerified = true;
  }),
  get('auth/verify-email', {}, ({ world, customer }) => sendVerification(world, customer)),
  put('account/email', { fields: ['email'] }, ({ world, customer, body }) => {
    if (world.findByEmail(body.email)) throw new Refusal(400, 'This address has an account');
    customer.email = body.email;
    customer.account.relatedParty.email = body.email;
    // The new address is not proved yet, unlike one that comes through `account/email/otp`.
    customer.account.account.isEmailVerified = false;
  }),
];
