import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { SDKContext } from '../../../client/SDKContext';
import { Failure } from '../../../models/SDKModels';
import { BuyContext, BuyContextProvider } from '../../../stores/buy/BuyContext';
import { PaymentCard } from './PaymentCard';

const { clientRef } = SDKContext.getState();

test('the account that pays is named, also after another one', async () => {
  clientRef.current = { ...clientRef.current, getPaymentMethod: async () => Failure() as never }; // a new customer has none yet
  const payBy = (email: string) =>
    BuyContext.getState().setOnboardingDetails({
      paymentMethod: 'paypal',
      paymentDetails: { token: 'token', nonce: email, email },
    });
  payBy('ada@paypal.example');
  await render(
    <NavigationContext.Provider value={{} as never}>
      <BuyContextProvider>
        <PaymentCard />
      </BuyContextProvider>
    </NavigationContext.Provider>,
  );
  expect(screen.getByText('a**@paypal.example')).toBeTruthy();
  await act(async () => payBy('zoe@other.example'));
  expect(screen.getByText('z**@other.example')).toBeTruthy();
});
