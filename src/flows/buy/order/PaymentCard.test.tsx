/*
 * Checks that the payment card shows the masked address of the PayPal account in the buy store,
 * even if the back end fails or knows no payment method. The account is then changed while the
 * card is on screen.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { SDKContext } from '../../../client/SDKContext';
import { Failure, PaymentMethod, Success } from '../../../models/SDKModels';
import { BuyContext, BuyContextProvider } from '../../../stores/buy/BuyContext';
import { PaymentCard } from './PaymentCard';

const { clientRef } = SDKContext.getState();

test.each([
  ['refused', Failure()],
  ['“none yet”', Success(PaymentMethod.ConstructEmpty())],
])('the account that pays is named, also after another one, when the back end says %s', async (_, reply) => {
  // Only getPaymentMethod is replaced; the spread keeps the client's other members.
  clientRef.current = { ...clientRef.current, getPaymentMethod: async () => reply as never };
  const payBy = (email: string) =>
    BuyContext.getState().setOnboardingDetails({
      paymentMethod: 'paypal',
      paymentDetails: { token: 'token', nonce: email, email },
    });
  // Stored before rendering, so the card finds an account on its first render.
  payBy('ada@paypal.example');
  await render(
    <NavigationContext.Provider value={{} as never}>
      <BuyContextProvider>
        <PaymentCard />
      </BuyContextProvider>
    </NavigationContext.Provider>,
  );
  expect(screen.getByText('a**@paypal.example')).toBeTruthy();
  // act lets the card render the change before the next line looks for it: 'zoe' must now show as
  // 'z**'.
  await act(async () => payBy('zoe@other.example'));
  expect(screen.getByText('z**@other.example')).toBeTruthy();
});
