/*
 * Defines what can happen to a customer from outside the app: post, identity checks, porting,
 * time, data use and blocked SIMs. Each event pairs a test, `fits`, with an action, `happen`,
 * under the name that the page and the tests use for it. `eventsFor` gives the names that fit now,
 * and the page's API runs an event only if it is among them. Small factories such as `answer`,
 * `review` and `dataFalls` make events that differ in a value or two.
 */
import { dataSources, hasMoreData, takeData } from '../world/allowances';
import type { Customer } from '../world/Customer';
import { endPeriod, failRenewal, finishActivation, goOn, portEvent } from '../world/changes';
import { GB } from '../world/dataBank';
import { awaitsSMS } from '../world/messages';
import { trackingPage } from '../world/sims';
import { letPass } from '../world/time';
import type { World } from '../world/World';

/**
 * The `!` marks in the actions rest on `fits` having held just before: without it, a missing
 * service or port would throw. `fits` may return any value, as just its truth counts.
 */
type Event = {
  /** Whether it can happen to this customer now. */
  fits(customer: Customer): unknown;
  happen(customer: Customer, world: World): void;
};

const isActivating = ({ service }: Customer) => service?.activationInProgress;
const isPorting = (customer: Customer) => isActivating(customer) && customer.service?.portin;
const isAnswered = ({ service }: Customer) => service?.portin?.prePortSuccessTstamp;
const postSteps = ['ORDERED', 'ON_ITS_WAY', 'ARRIVING', 'ARRIVED'];
/**
 * ARRIVED is left out because nothing follows it. An eSIM isn't posted, and its status NONE isn't
 * among the steps either.
 */
const isInPost = ({ order }: Customer) => !order.sim?.isESIM && postSteps.slice(0, -1).includes(order.status!);
/**
 * The first move sets the tracking page, as a new order has none; later moves keep the URL that is
 * there.
 */
const movePost = ({ order }: Customer, status: string) =>
  Object.assign(order, { status, trackingUrl: order.trackingUrl ?? trackingPage });

const answer = (reply: string): Event => ({
  fits: awaitsSMS,
  happen: (customer, world) => portEvent(customer, reply, world),
});
const failPort = (event: string): Event => ({
  fits: isPorting,
  happen: (customer) => portEvent(customer, event),
});
const review = (status: string, isVerified: boolean): Event => ({
  fits: ({ identity }) => identity?.status === 'PENDING',
  happen({ identity, account }) {
    identity!.status = status;
    account.account.isVerified = isVerified;
  },
});

/**
 * `kilobytes` is what stays behind, not what is taken: 0 empties the source and GB leaves one
 * gigabyte. `fits` asks for more than that, so an event that would take nothing isn't offered.
 */
const dataFalls = (source: keyof typeof dataSources, kilobytes: number): Event => ({
  fits: (customer) => hasMoreData(dataSources[source](customer), kilobytes),
  happen: (customer) => takeData(customer, source, kilobytes),
});

/** What time, luck and the network can do to a customer. */
export const events: Record<string, Event> = {
  'The SIM moves on in the post': {
    fits: isInPost,
    // The next step exists, since `isInPost` leaves out the last one: ORDERED at 0 moves to
    // ON_ITS_WAY at 1.
    happen: (customer) => movePost(customer, postSteps[postSteps.indexOf(customer.order.status!) + 1]),
  },
  'Identity verified': {
    fits: ({ account }) => !account.account.isVerified,
    happen(customer, world) {
      // The order of the spreads matters: an identity that already exists keeps its id and
      // attempts over the new ones, and the status is set last so that it wins over the old one.
      const check = { verificationId: `V${world.nextId()}`, attempts: {}, ...customer.identity };
      customer.identity = { ...check, status: 'VERIFIED' };
      customer.account.account.isVerified = true;
    },
  },
  'Staff accept the ID': review('VERIFIED_ADMIN', true),
  'Staff refuse the ID': review('REJECTED', false),
  'SMS answered rightly': answer('SMS_SUCCESS'),
  'SMS answered wrongly': answer('SMS_FAIL'),
  'The porting hours end': {
    // Fits after the customer has answered the SMS, and until the embargo has begun.
    fits: (customer) => isPorting(customer) && isAnswered(customer) && !customer.service!.portin!.isInEmbargo,
    happen({ service }) {
      service!.portin!.isInEmbargo = true;
    },
  },
  'The porting hours begin': {
    fits: (customer) => isPorting(customer) && customer.service!.portin!.isInEmbargo,
    happen(customer, world) {
      portEvent(customer, 'SMS_SUCCESS');
      goOn(customer, world);
    },
  },
  'The old provider knows other details': failPort('PORT_FAIL_FIX'),
  'The number can’t be brought over': failPort('PORT_FAIL'),
  'Activation failed': {
    // Leaves out customers who are porting a number; their failures come from the two `failPort`
    // events.
    fits: (customer) => isActivating(customer) && !isPorting(customer) && !customer.service!.activationFailed,
    happen({ service }) {
      service!.activationFailed = true;
    },
  },
  'Finish the activation': { fits: isActivating, happen: finishActivation },
  'A week passes': {
    fits: () => true,
    happen(customer, world) {
      letPass(customer, 7, world);
      // Runs after the week has passed and skips the steps between, so a card that was just
      // ordered arrives at once.
      if (isInPost(customer)) movePost(customer, 'ARRIVED');
    },
  },
  'End the month': {
    fits: ({ service }) => service?.hasProducts,
    happen: (customer, world) => endPeriod(customer, world.nextId(), world.switches),
  },
  'Renewal not paid': {
    // A renewal can fail only where one is due, so a plan whose schedule is switched off doesn't
    // fit.
    fits: ({ service, schedule }) => service?.hasProducts && schedule?.isEnabled,
    happen: failRenewal,
  },
  'Goes overseas, or comes back': {
    fits: ({ service }) => service?.hasProducts,
    happen({ service }) {
      service!.isRoaming = !service!.isRoaming;
    },
  },
  'Uses most of the data': dataFalls('all', GB),
  'Uses up the plan’s data': dataFalls('plan', 0),
  'Uses up the data bank': dataFalls('dataBank', 0),
  'Uses up a roaming booster': dataFalls('booster', 0),
  'The SIM is blocked, or works again': {
    fits: ({ service }) => service?.status,
    happen({ service }) {
      // Any status other than SUSPENDED becomes SUSPENDED, so a second run brings back ACTIVE.
      service!.status = service!.status === 'SUSPENDED' ? 'ACTIVE' : 'SUSPENDED';
    },
  },
};

/**
 * Names come in the order in which `events` lists them, so moving an entry moves it in the list of
 * the API too.
 */
export const eventsFor = (customer: Customer) => Object.keys(events).filter((name) => events[name].fits(customer));
