/*
 * Runs the promo code submit against a sandbox service in three situations: the customer is still
 * on the page or has left it, the redeem request fails before it counts, or its answer is lost
 * after it has counted. Each test signs a customer in first and then looks at the used codes in
 * the sandbox, so that it judges the state of the service as well as what the page was told. The
 * tests that submit twice use one submit function for both tries, because that function remembers
 * the open try.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { addCredit } from '../../../../sandbox/world/money';
import { SDKContext } from '../../../client/SDKContext';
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

const openPage = () => ({
  setIsLoading: () => {},
  setForcedMessage: jest.fn(),
  navigation: { navigate: jest.fn(), isFocused: () => true },
});

test('a promo code that never arrived is sent again, though other credit has come meanwhile', async () => {
  await sandbox.signIn('ada');
  const submit = makePromoCodeSubmit();
  sandbox.goWrong('POST service/promo/code/redeem', 'refused', { status: 504, times: 1 });
  await submit('credit5', openPage());
  // For a try that is still open, hasCredit would now say yes, although this credit has nothing to
  // do with the code. The check still accepts the code, though, so redeem sends it again instead
  // of reporting a success.
  addCredit(sandbox.customer('ada'), 10, 'Referral credit');
  await submit('credit5', openPage());
  expect(sandbox.customer('ada').usedCodes).toEqual(['CREDIT5']);
});

test.each([
  ['by its check', true],
  ['only by the redeeming', false],
])('a promo code that nobody can tell of, and is then refused %s, counts once', async (_, isCheckRefused) => {
  await sandbox.signIn('ada');
  const { clientRef } = SDKContext.getState();
  const unused = await clientRef.current.verifyPromoCode('CREDIT5', 'POST-ACTIVATION');
  // With the check answering as it did before the code was used, the second submit gets as far as
  // the redeeming. The refusal there is turned into a success by the balance that was kept from
  // the first try.
  if (!isCheckRefused) clientRef.current = { ...clientRef.current, verifyPromoCode: async () => unused };
  // The sandbox adds to this same array, which is why the loop below can poll it.
  const { usedCodes } = sandbox.customer('ada');
  const page = openPage();
  const submit = makePromoCodeSubmit();
  sandbox.goWrong('POST service/promo/code/redeem', 'lost', { times: 1 });
  const first = submit('credit5', page);
  // The wallet has to stay readable until the code has counted: redeem reads the balance before it
  // sends the code, and only the later reading that settles the outcome is meant to fail.
  while (!usedCodes.length) await new Promise((resolve) => setTimeout(resolve, 10));
  sandbox.goWrong('GET service'); // so that the wallet can't be read
  await first;
  expect(page.setForcedMessage.mock.lastCall).toEqual([
    expect.objectContaining({ message: expect.stringContaining('We don’t know yet') }),
  ]);
  sandbox.goRight();
  await submit('credit5', page);
  expect(page.navigation.navigate).toHaveBeenCalledTimes(1);
  expect(usedCodes).toEqual(['CREDIT5']);
});
