/*
 * Checks when makeEsimInstall yields a request, and what goes into it, for both platforms.
 */
import { EsimRoutes } from '../../base/AppEnums';
import { makeEsimInstall } from './makeEsimInstall';

/**
 * The route is filled in while hasRoute is false, which lets a row show that hasRoute alone
 * decides whether LPARoute is passed on.
 */
const form = {
  matchingId: 'ABC',
  confirmationCode: '',
  isProductionServer: false,
  hasRoute: false,
  route: EsimRoutes.USE_CARRIERUI,
};

test.each([
  ['no profile', { ...form, matchingId: '' }, 'android', undefined],
  ['an iPhone without a confirmation code', form, 'ios', undefined],
  ['a route that was chosen and then left to the phone', form, 'android', { matchingId: 'ABC', confirmationCode: '' }],
  [
    'a route',
    { ...form, hasRoute: true },
    'android',
    { matchingId: 'ABC', confirmationCode: '', LPARoute: 'USE_CARRIERUI' },
  ],
] as const)('%s', (_, entered, platform, expected) => {
  // An undefined expectation passes through the && untouched.
  expect(makeEsimInstall(entered, platform)).toEqual(expected && { host: '', ...expected });
});
