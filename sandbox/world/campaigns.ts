import type { CampaignRecord } from '../../src/models/Campaign';
import type { Credit, Customer } from './Customer';
import { Refusal } from './Refusal';
import type { World } from './World';

const campaigns: CampaignRecord[] = [
  {
    campaignId: 100,
    code: 'WELCOME10',
    title: '$10 off your first month',
    description: 'You get $10 off your first month.',
    benefits: [{ key: 'DOLLARS', value: '-10' }],
  },
  {
    campaignId: 101,
    code: 'HALF',
    title: 'Half price',
    description: 'Your first month is half price.',
    benefits: [{ key: 'PERCENTAGE', value: '50' }],
  },
  {
    campaignId: 102,
    code: 'CREDIT5',
    title: 'Credit for your next renewal',
    description: '$5 goes into your tarvel wallet.',
    benefits: [{ key: 'MAIN-BALANCE-CREDIT', value: '5' }],
  },
];

/** Codes that the back end refuses, and how. */
const refused: Record<string, [number, string]> = {
  EXPIRED: [417, 'The campaign has ended'],
  BIGPLAN: [428, 'Not for this plan'],
};
/** Codes that only hold for SIMs bought in the app. */
const onlineOnly = ['HALF'];

const findFriend = ({ customers }: World, code?: string | null) =>
  customers.find(({ service }) => code && service?.rafCode === code);

/** Customers can use a code once, and never their own: that one is for friends. */
export function findCampaign(world: World, code: string, simChannel?: string, customer?: Customer): CampaignRecord {
  if (customer?.usedCodes.includes(code)) throw new Refusal(400, 'This code was used before');
  const [status, message] = refused[code] ?? [];
  if (status) throw new Refusal(status, message);
  if (simChannel === 'RETAIL' && onlineOnly.includes(code)) throw new Refusal(418, 'Only for online purchases');
  const campaign = campaigns.find((known) => known.code === code);
  if (campaign) return campaign;
  const friend = findFriend(world, code);
  if (!friend || friend === customer) throw new Refusal(404, 'No such campaign');
  return {
    campaignId: 200,
    code,
    title: 'Referral credit for your next renewal',
    description: 'You and your friend both get $10 towards your next renewal.',
    benefits: [{ key: 'MAIN-BALANCE-CREDIT', value: '10' }],
  };
}

/** What a campaign puts into the wallet, rather than taking it off a price. */
export function creditOf(world: World, { code, title = '', benefits }: CampaignRecord): Credit | null {
  const credit = benefits?.find(({ key }) => key === 'MAIN-BALANCE-CREDIT');
  return credit ? { amount: Math.abs(Number(credit.value)), reason: title, friend: findFriend(world, code) } : null;
}

/** For customers who buy nothing, whom a lower price brings nothing. */
export function findCredit(world: World, code: string, customer?: Customer) {
  const campaign = findCampaign(world, code, undefined, customer);
  const credit = creditOf(world, campaign);
  if (!credit) throw new Refusal(428, 'Only for a new plan');
  return { campaign, credit };
}
