import { act, render, screen } from '@testing-library/react-native';
import { PaymentMethod } from '../../models/SDKModels';
import { ServiceContext, ServiceContextProvider } from '../../stores/service/ServiceContext';
import { BillingInfoCard } from './payment/BillingInfoCard';
import { CardCurrentPlan } from './plan/CardCurrentPlan';

const navigation = { navigate: jest.fn() };

test('what has not loaded yet is no missing payment method, nor a plan that has ended', async () => {
  await render(
    <ServiceContextProvider>
      <BillingInfoCard navigation={navigation} />
      <CardCurrentPlan navigation={navigation} />
    </ServiceContextProvider>,
  );
  expect(screen.queryAllByText(/./)).toEqual([]);
  await act(() => ServiceContext.setState({ isHydrated: true, planLoad: 'failed', paymentMethodLoad: 'failed' }));
  expect(screen.getAllByText('Try again')).toHaveLength(2);
  expect(screen.queryByText('No payment method on record')).toBeNull();
  await act(() => ServiceContext.setState({ paymentMethodLoad: 'loaded' }));
  expect(screen.getByText('No payment method on record')).toBeTruthy();
});

test('an expired card says so, and leads to another one', async () => {
  const paymentMethod = PaymentMethod.Construct({
    mask: '411111******1111',
    expiry: '01/20',
    paymentType: 'CREDIT_CARD',
  });
  ServiceContext.setState({ isHydrated: true, paymentMethodLoad: 'loaded', paymentMethod });
  await render(
    <ServiceContextProvider>
      <BillingInfoCard navigation={navigation} noteMessage="Check your card." />
    </ServiceContextProvider>,
  );
  expect(screen.getByText('•••• •••• •••• 1111')).toBeTruthy();
  expect(screen.getByText(/has expired, please update Payment method to purchase/)).toBeTruthy();
  expect(screen.getByText('Change payment method')).toBeTruthy();
});
