import { randomBytes } from 'node:crypto';
import type { PaymentMethodRecord } from '../../src/models/PaymentMethod';
import type { Customer } from './Customer';
import { demoCustomers } from './demoCustomers';
import { awaitsSMS, sendPortSMS, sendVerification } from './messages';
import type { Mishap } from './mishaps';
import { Refusal } from './Refusal';

export type Message = {
  id: number;
  kind: 'Email' | 'SMS';
  to: string;
  subject: string;
  /** What the link opens in the app. */
  link?: Record<string, string>;
  code?: string;
  /** The customer whose answer it asks for, to bring a number over. */
  portOf?: number;
  at: string;
};
/** `replaces`: the access token of the session that was refreshed. */
type Session = { customerId: number; refreshToken: string; expires: number; replaces: string };
type Token = { purpose: string; customerId: number; value: string; expires: number; data?: string };
export type Entry = { at: string; request: string; status: number; isError?: boolean; note?: string };

const payPalAccount = {
  mask: 'demo@paypal.example',
  name: '',
  expiry: '',
  cc_type: '',
  payment_type: 'PAYPAL_ACCOUNT',
  paymentType: 'PAYPAL_ACCOUNT',
};
const secret = () => randomBytes(18).toString('base64url');

/** What people and tests can change. */
const initialSwitches = {
  /** Milliseconds that each reply of the back end waits. */
  delay: 0,
  /** Requests are carried out, but no reply arrives. */
  dropsReplies: false,
  /** Every charge is refused. */
  refusesCharges: false,
  /** Seconds that an access token lives. */
  tokenLife: 3600,
  /** A new service is ready after this many seconds, or a number brought over; 0: only by hand. */
  activationTime: 0,
  /** When numbers are brought over. Outside these hours the switch waits after the customer's SMS. */
  portingHours: 'open' as 'by the clock' | 'open' | 'closed',
  /** Milliseconds until the network has taken changed call settings. */
  networkTime: 3000,
  /** Milliseconds until changed marketing choices show. */
  consentTime: 0,
  /** What the version check answers: nothing, an offer or a must. */
  update: 'none' as 'none' | 'offered' | 'forced',
};
export type Switches = typeof initialSwitches;

/** Everything that one sandbox knows. Each has its own, so several can run at once. */
export class World {
  customers: Customer[] = demoCustomers();
  outbox: Message[] = [];
  log: Entry[] = [];
  reports: object[] = [];
  choices: Record<string, string> = {};
  mishap: Mishap | null = null;
  switches: Switches;
  /** What the payment gateway gave out, by its one-time text. */
  nonces = new Map<string, PaymentMethodRecord & { isRefused?: boolean }>([['paypal-nonce', payPalAccount]]);
  /** Purchases that were made, by the reference that tells a repetition. */
  purchases = new Set<string>();
  failedLogins = new Map<string, number>();
  private sessions = new Map<string, Session>();
  private tokens: Token[] = [];
  private lastId = 9000;

  /** `startSwitches` hold again after a reset. */
  constructor(readonly startSwitches: Partial<Switches> = {}) {
    this.switches = { ...initialSwitches, ...startSwitches };
    // The newest message stands first.
    for (const customer of [...this.customers].reverse()) {
      if (awaitsSMS(customer)) sendPortSMS(this, customer);
      if (!customer.account.account.isEmailVerified) sendVerification(this, customer);
    }
  }

  /** Each text of the gateway can be charged once; that of the demo PayPal account always. */
  takeNonce(nonce: string) {
    const method = this.nonces.get(nonce);
    if (nonce !== 'paypal-nonce') this.nonces.delete(nonce);
    return method;
  }

  forgetPurchases({ id }: Customer) {
    for (const purchase of this.purchases) if (purchase.startsWith(`${id} `)) this.purchases.delete(purchase);
  }

  nextId() {
    this.lastId += 1;
    return this.lastId;
  }

  /** Notes a request. What it carried stays out: it may be secret. */
  note(request: string, more: Partial<Entry> = {}) {
    const entry: Entry = { at: new Date().toISOString(), request, status: 200, ...more };
    this.log.push(entry);
    return entry;
  }

  findByEmail(email = '') {
    return this.customers.find((customer) => customer.email.toLowerCase() === email.toLowerCase());
  }

  private find(id: number) {
    const customer = this.customers.find((known) => known.id === id);
    if (!customer) throw new Refusal(401, 'Unknown customer');
    return customer;
  }

  signIn({ id }: Customer, replaces = '') {
    const token = secret();
    const refreshToken = secret();
    const expires = Date.now() + this.switches.tokenLife * 1000;
    this.sessions.set(token, { customerId: id, refreshToken, expires, replaces });
    return { token, refreshToken, accountId: id };
  }

  /** Replies get lost: a refresh token counts until what it gave is first used. */
  refresh(refreshToken: string) {
    const [token, session] = [...this.sessions].find(([, { refreshToken: own }]) => own === refreshToken) ?? [];
    if (!token || !session) throw new Refusal(401, 'The refresh token is spent');
    this.sessions.delete(session.replaces);
    session.expires = 0;
    return this.signIn(this.find(session.customerId), token);
  }

  signedIn(token?: string) {
    const session = token && this.sessions.get(token);
    if (!session || session.expires < Date.now()) throw new Refusal(401, 'Not signed in');
    this.sessions.delete(session.replaces);
    return this.find(session.customerId);
  }

  signOut(token?: string) {
    if (token) this.sessions.delete(token);
  }

  /** Ends every session of a customer, as a changed password does. */
  signOutEverywhere({ id }: Customer) {
    for (const [token, { customerId }] of this.sessions) if (customerId === id) this.sessions.delete(token);
  }

  expireAccessTokens() {
    for (const session of this.sessions.values()) session.expires = 0;
  }

  /** Every link and code that was sent so far has grown too old, and every security code that was given. */
  expireMessages() {
    for (const token of this.tokens) token.expires = 0;
    for (const customer of this.customers) customer.otpExpiry = null;
  }

  send(message: Omit<Message, 'id' | 'at'>) {
    this.outbox.unshift({ id: this.nextId(), at: new Date().toISOString(), ...message });
  }

  /** Ends what the customer was sent for this purpose. */
  revoke(purpose: string, { id }: Customer) {
    this.tokens = this.tokens.filter((token) => token.purpose !== purpose || token.customerId !== id);
  }

  /** A text that proves, within the given minutes, that its holder read a message. */
  issue(
    purpose: string,
    customer: Customer,
    { minutes = 240, value = secret(), data = undefined as string | undefined } = {},
  ) {
    this.revoke(purpose, customer);
    this.tokens.push({ purpose, customerId: customer.id, value, data, expires: Date.now() + minutes * 60000 });
    return value;
  }

  /** Gives the token's customer; `statuses` are those of an unknown and an expired one. */
  redeem(
    purpose: string,
    value: unknown,
    [unknown, expired]: [number, number],
    { keeps = false, owner = undefined as Customer | undefined } = {},
  ) {
    const token = this.tokens.find(
      (known) => known.purpose === purpose && known.value === value && (!owner || known.customerId === owner.id),
    );
    if (!token) throw new Refusal(unknown, 'The token is not valid');
    if (token.expires < Date.now()) throw new Refusal(expired, 'The token has expired');
    if (!keeps) this.tokens = this.tokens.filter((known) => known !== token);
    return { customer: this.find(token.customerId), data: token.data };
  }
}
