import { GreenIdFieldEnum, GreenIdSourceIdEnum as Source } from '../../src/base/AppEnums';
import type { Customer, IdentityCheck } from '../world/Customer';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { get, post, put, type Route } from './route';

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

/** The last character of a document's number chooses how the check ends. */
const outcomes: Record<string, string> = { '7': 'IN_PROGRESS', '8': 'LOCKED_OUT', '9': 'PENDING' };

function check(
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
  const source = counted(sourceId);
  identity.attempts[source] -= 1;
  identity.status = outcomes[number.at(-1) ?? ''] ?? 'VERIFIED';
  if (Object.values(identity.attempts).every((left) => left <= 0)) identity.status = 'LOCKED_OUT';
  if (identity.status === 'VERIFIED') account.account.isVerified = true;
}

export const greenid: Route[] = [
  get('greenid/status', { query: ['email'] }, ({ world, query }) => {
    const identity = world.findByEmail(query.email)?.identity;
    if (!identity) return { status: 'NOT_STARTED', verified: false, verificationId: null, unknown: query.email };
    return { ...identity, attempts: undefined, verified: identity.status.startsWith('VERIFIED') };
  }),
  post(
    'greenid/register',
    { fields: ['firstName', 'lastName', 'email', 'address', 'dob'] },
    ({ world, customer, body }) => {
      if (!body.firstName || !body.lastName || !body.email) throw new Refusal(400, 'Names and e-mail are needed');
      const all = [Source.REGODVS, Source.MEDICAREDVS, Source.PASSPORTDVS, Source.VISADVS];
      customer.identity = {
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
  put('greenid/fields', { fields: ['verificationId', 'sourceId', 'inputFields'] }, ({ world, body }) => {
    const customer = find(world, body.verificationId);
    check(customer, body.sourceId, body.inputFields);
    return reply(customer.identity, fieldsOf(body.sourceId));
  }),
];
