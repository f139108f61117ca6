/*
 * Runs nextStep over a table of orders and phone states, and compares the step it gives with the
 * one expected for that row.
 */
import { Order } from '../../../models/SDKModels';
import { nextStep } from './nextStep';

/**
 * This record reaches 'install' as it stands, so a row that spreads it changes only what its case
 * is about.
 */
const sim = { isESIM: true, iccid: '8961', esimActivationCode: 'LPA:1$host$id', esimStatus: null, esimAttempts: 0 };
const known = { isInstalled: false, platform: 'ios', hasSeenCode: false } as const;
const android = { ...known, platform: 'android' } as const;
const swap = { esimReplacementStatus: 'setup_no_removal' };

// Nine attempts still install and ten give up, which pins both sides of the limit. The row with an
// installed eSIM leaves hasSeenCode false, so it also proves that 'report' goes before 'showCode'.
test.each([
  ['an eSIM that is ready', sim, known, 'install'],
  ['the ninth failure', { ...sim, esimStatus: 'failed', esimAttempts: 9 }, known, 'install'],
  ['the tenth failure', { ...sim, esimStatus: 'failed', esimAttempts: 10 }, known, 'giveUp'],
  ['Android, before its code was seen', sim, android, 'showCode'],
  ['Android, afterwards', sim, { ...android, hasSeenCode: true }, 'install'],
  ['an order without an eSIM yet', { isESIM: true }, known, 'allocate'],
  ['a swap without an eSIM', { isESIM: true, ...swap }, known, 'fail'],
  ['an eSIM that is in a phone', sim, { ...android, isInstalled: true }, 'report'],
  ['an order that is for a physical SIM by now', { isESIM: false }, known, 'leave'],
])('%s', (_, record, more, step) => {
  expect(nextStep(Order.Construct({ sim: record }), more)).toBe(step);
});
