import { sandboxForTests } from '../../../../sandbox/forTests';
import { makePromoCodeSubmit } from './redeemPromoCode';

const sandbox = sandboxForTests();

test.each([
  ['is redeemed', true],
  ['is left alone when the customer has closed the page while it was checked', false],
])('a promo code %s', async (_, isFocused) => {
  await sandbox.signIn('ada');
  const navigation = { navigate: jest.fn(), isFocused: () => isFocused };
  await makePromoCodeSubmit()('credit5', { setIsLoading: () => {}, setForcedMessage: () => {}, navigation });
  expect(sandbox.customer('ada').usedCodes).toEqual(isFocused ? ['CREDIT5'] : []);
  expect(navigation.navigate).toHaveBeenCalledTimes(isFocused ? 1 : 0);
});
