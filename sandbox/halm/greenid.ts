/*
 * Plays an identity check whose outcome depends on the number of the document. Registering gives
 * the customer an identity with a status and attempts per kind of document, and the sources and
 * fields routes find it again by its `verificationId`. A submitted document goes through `check`,
 * which takes an attempt and then sets a status or calls `verify`. `reply` reports where things
 * stand.
 */
import { GreenIdFieldEnum, GreenIdSourceIdEnum as Source } from '../../src/base/AppEnums';
import { type Customer, homeAddress, type IdentityCheck } from '../world/Customer';
import { allCountries } from '../world/catalogue';
import { FOR_EVER, pause } from '../world/pause';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { get, post, put, type Route, within } from './route';

const ATTEMPTS = 3;
/**
 * The licence sources of the states: ids with the ending of the general licence source, without
 * that source itself.
 */
const states = Object.values(Source).filter((id) => id.endsWith('regodvs') && id !== Source.REGODVS);
/** A state's licence uses up the attempts of all licences. */
const counted = (sourceId: string) => (states.includes(sourceId as Source) ? Source.REGODVS : sourceId);
const sources = [Source.REGODVS, ...states, Source.MEDICAREDVS, Source.PASSPORTDVS, Source.VISADVS];
/** Begins with an item for no choice. The app shows the values too, so they are words. */
const countryItems = [
  { value: '', name: 'Please choose' },
  ...allCountries.map((country) => ({ value: country, name: country })),
];

/**
 * The names in the enum carry their source as a prefix, so a source that has none there gives an
 * empty list.
 */
const fieldsOf = (sourceId: string) =>
  Object.values(GreenIdFieldEnum)
    .filter((name) => name.startsWith(`greenid_${sourceId}_`))
    .map((name) => (name.endsWith('country_of_issue') ? { name, selectItem: countryItems } : { name }));

/**
 * State licences share a counter, so one try lowers `attemptsRemaining` for the whole group.
 */
const reply = ({ verificationId, status, attempts }: IdentityCheck, fieldList: object[] = []) => ({
  greenIdResponse: {
    verificationResult: { verificationId, overallVerificationStatus: status },
    sourceFields: { fieldList },
  },
  sourcesData: sources.map((sourceId) => ({
    sourceId,
    attemptsRemaining: attempts[counted(sourceId)],
    totalAttempts: ATTEMPTS,
  })),
  greenIdNameChangeRequired: status === 'VERIFIED_WITH_CHANGES',
});

type Checked = Customer & { identity: IdentityCheck };

function find({ customers }: World, verificationId: string) {
  const customer = customers.find(({ identity }) => identity?.verificationId === verificationId);
  if (!customer) throw new Refusal(404, 'Unknown verification');
  return customer as Checked;
}

/** The last character of a document's number chooses how the check ends: these, or verified. */
const outcomes: Record<string, string> = { '7': 'IN_PROGRESS', '8': 'LOCKED_OUT', '9': 'PENDING' };
const NO_REPLY = '6';

type Input = { name: string; value: string };
/**
 * The first input whose name fits wins, and a missing one reads as empty text.
 */
const read = (inputs: Input[], name: RegExp) => inputs.find((input) => name.test(input.name))?.value ?? '';
const numberOf = (inputs: Input[]) => read(inputs, /_(passport_)?number$/);

/** A name that is written otherwise on the document becomes the account's. */
function verify({ identity, account }: Checked, inputs: Input[]) {
  const { relatedParty } = account;
  const firstName = read(inputs, /_givenname$/) || relatedParty.firstName;
  const lastName = read(inputs, /_surname$/) || relatedParty.lastName;
  // Compared before the names are written below; afterwards they would be the same in any case.
  const isSame = firstName === relatedParty.firstName && lastName === relatedParty.lastName;
  identity.status = isSame ? 'VERIFIED' : 'VERIFIED_WITH_CHANGES';
  Object.assign(relatedParty, { firstName, lastName });
  account.account.isVerified = true;
}

function check(customer: Checked, sourceId: string, inputs: Input[]) {
  const { identity } = customer;
  // Fits VERIFIED_WITH_CHANGES as well, so a finished check can't be run again.
  if (/^(VERIFIED|REJECTED)/.test(identity.status)) throw new Refusal(400, 'The check is over');
  // Comes before the attempts are looked at, so a manual check costs none and is still open after
  // a lockout.
  if (sourceId === Source.MANUAL) {
    identity.status = 'PENDING';
    return;
  }
  const source = counted(sourceId);
  // A source without a counter is refused here as well, since its attempts are undefined.
  if (identity.status === 'LOCKED_OUT' || !identity.attempts[source]) throw new Refusal(400, 'No attempts are left');
  identity.attempts[source] -= 1;
  // A number ending in 9 gives PENDING. One ending in 3, or no number at all, has no outcome here
  // and counts as verified.
  const outcome = outcomes[numberOf(inputs).at(-1) ?? ''];
  if (!outcome) return verify(customer, inputs);
  // Counts what is left after this attempt, over all kinds of document. Four kinds with 3 attempts
  // make 12, so numbers ending in 7 leave the check in progress 11 times and lock it on the
  // twelfth.
  const hasAttempts = Object.values(identity.attempts).some((left) => left > 0);
  identity.status = outcome === 'IN_PROGRESS' && !hasAttempts ? 'LOCKED_OUT' : outcome;
}

export const greenid: Route[] = [
  get('greenid/status', { query: ['email'] }, (ask) => {
    const { email } = ask.query;
    const identity = ask.world.findByEmail(email)?.identity;
    if (identity) {
      const { verificationId, status } = identity;
      return { verificationId, status, verified: status.startsWith('VERIFIED') };
    }
    // Not an error: only this text says that the check has not begun.
    ask.message = `No validation record found with email: ${email}`;
  }),
  post(
    'greenid/register',
    { fields: ['firstName', 'lastName', 'email', 'dob', ...within('address', Object.keys(homeAddress))] },
    ({ world, customer, body }) => {
      if (!body.firstName || !body.lastName || !body.email) throw new Refusal(400, 'Names and email are needed');
      // The states are left out because `counted` books them under the general licence.
      const all = [Source.REGODVS, Source.MEDICAREDVS, Source.PASSPORTDVS, Source.VISADVS];
      // Registering again keeps the identity, with its status and the attempts already used.
      customer.identity ??= {
        verificationId: `V${world.nextId()}`,
        status: 'IN_PROGRESS',
        attempts: Object.fromEntries(all.map((id) => [id, ATTEMPTS])),
      };
      return reply(customer.identity);
    },
  ),
  get('greenid/sources', { query: ['verificationId'] }, ({ world, query }) =>
    reply(find(world, query.verificationId).identity),
  ),
  get('greenid/fields', { query: ['verificationId', 'sourceId'] }, ({ world, query }) =>
    reply(find(world, query.verificationId).identity, fieldsOf(query.sourceId)),
  ),
  put(
    'greenid/fields',
    { fields: ['verificationId', 'sourceId', ...within('inputFields', ['name', 'value'])] },
    async ({ world, body }) => {
      const customer = find(world, body.verificationId);
      check(customer, body.sourceId, body.inputFields);
      // The document counts all the same: who asks again finds the customer verified.
      if (numberOf(body.inputFields).endsWith(NO_REPLY)) await pause(FOR_EVER);
      // Built after the check, so it shows the new status and one attempt fewer, unless the check
      // was manual.
      return reply(customer.identity, fieldsOf(body.sourceId));
    },
  ),
];
