import { GreenIdFieldEnum, GreenIdSourceIdEnum as Source } from '../../src/base/AppEnums';
import { type Customer, homeAddress, type IdentityCheck } from '../world/Customer';
import { FOR_EVER, pause } from '../world/pause';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { get, post, put, type Route, within } from './route';

const ATTEMPTS = 3;
const states = Object.values(Source).filter((id) => id.endsWith('regodvs') && id !== Source.REGODVS);
/** A state's licence uses up the attempts of all licences. */
const counted = (sourceId: string) => (states.includes(sourceId as Source) ? Source.REGODVS : sourceId);
const sources = [Source.REGODVS, ...states, Source.MEDICAREDVS, Source.PASSPORTDVS, Source.VISADVS];
const countries = ['China', 'France', 'Germany', 'India', 'Ireland', 'Japan', 'New Zealand', 'United Kingdom'];

const fieldsOf = (sourceId: string) =>
  Object.values(GreenIdFieldEnum)
    .filter((name) => name.startsWith(`greenid_${sourceId}_`))
    .map((name) =>
      name.endsWith('country_of_issue')
        ? { name, selectItem: countries.map((country, i) => ({ value: `C${i}`, name: country })) }
        : { name },
    );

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
  greenIdNameChangeRequired: false,
});

function find({ customers }: World, verificationId: string) {
  const customer = customers.find(({ identity }) => identity?.verificationId === verificationId);
  if (!customer) throw new Refusal(404, 'Unknown verification');
  return customer as Customer & { identity: IdentityCheck };
}

/** The last character of a document's number chooses how the check ends: these, or verified. */
const outcomes: Record<string, string> = { '7': 'IN_PROGRESS', '8': 'LOCKED_OUT', '9': 'PENDING' };
const NO_REPLY = '6';

async function check(
  customer: Customer & { identity: IdentityCheck },
  sourceId: string,
  inputs: { name: string; value: string }[],
) {
  const { identity, account } = customer;
  if (sourceId === Source.MANUAL) {
    identity.status = 'PENDING';
    return;
  }
  const number = inputs.find(({ name }) => /_(passport_)?number$/.test(name))?.value ?? '';
  const last = number.at(-1) ?? '';
  if (last === NO_REPLY) await pause(FOR_EVER);
  const source = counted(sourceId);
  if (!identity.attempts[source]) throw new Refusal(400, 'No attempts are left');
  identity.attempts[source] -= 1;
  identity.status = outcomes[last] ?? 'VERIFIED';
  if (Object.values(identity.attempts).every((left) => left === 0)) identity.status = 'LOCKED_OUT';
  if (identity.status === 'VERIFIED') account.account.isVerified = true;
}

export const greenid: Route[] = [
  get('greenid/status', { query: ['email'] }, (ask) => {
    const { email } = ask.query;
    const identity = ask.world.findByEmail(email)?.identity;
    // Not an error: the app tells by this text that the check has not begun.
    if (!identity) ask.message = `No validation record found with email: ${email}`;
    const { verificationId = null, status = 'NOT_STARTED' } = identity ?? {};
    return { verificationId, status, verified: status.startsWith('VERIFIED') };
  }),
  post(
    'greenid/register',
    { fields: ['firstName', 'lastName', 'email', 'dob', ...within('address', Object.keys(homeAddress))] },
    ({ world, customer, body }) => {
      if (!body.firstName || !body.lastName || !body.email) throw new Refusal(400, 'Names and e-mail are needed');
      const all = [Source.REGODVS, Source.MEDICAREDVS, Source.PASSPORTDVS, Source.VISADVS];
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
      await check(customer, body.sourceId, body.inputFields);
      return reply(customer.identity, fieldsOf(body.sourceId));
    },
  ),
];
