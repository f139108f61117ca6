/*
 * Renders the payment, plan and removed-calls cards inside a ServiceContextProvider and checks
 * their wording. State reaches the cards through ServiceContext.setState rather than through
 * props, either before rendering or inside `act` afterwards. The cases centre on telling "not
 * loaded", "failed" and "loaded but empty" apart, and on when a price may be named.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { ATUSchedule, PaymentMethod, Product, Service } from '../../models/SDKModels';
import { ServiceContext, ServiceContextProvider } from '../../stores/service/ServiceContext';
import { BillingInfoCard } from './payment/BillingInfoCard';
import { CardCurrentPlan } from './plan/CardCurrentPlan';
import { IDDStopNote } from './plan/IDDStopNote';

const navigation = { navigate: jest.fn() };

test('what has not loaded yet is no missing payment method, nor a plan that has ended', async () => {
  await render(
    <ServiceContextProvider>
      <BillingInfoCard navigation={navigation} />
      <CardCurrentPlan navigation={navigation} />
    </ServiceContextProvider>,
  );
  // The pattern matches any text at all, so an empty result means that neither card says anything
  // yet.
  expect(screen.queryAllByText(/./)).toEqual([]);
  await act(() => ServiceContext.setState({ isHydrated: true, planLoad: 'failed', paymentMethodLoad: 'failed' }));
  // One retry for each of the two cards, as both loads have failed.
  expect(screen.getAllByText('Try again')).toHaveLength(2);
  expect(screen.queryByText('No payment method on record')).toBeNull();
  // Only now is the missing payment method a fact: the load has succeeded and brought none. The
  // plan load stays failed.
  await act(() => ServiceContext.setState({ paymentMethodLoad: 'loaded' }));
  expect(screen.getByText('No payment method on record')).toBeTruthy();
});

test('an expired card says so, and leads to another one', async () => {
  // An expiry in January 2020 lies in the past, so the case needs no fixed clock.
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
  // Only the last four digits of the mask are shown; the leading ones become dots as well.
  expect(screen.getByText('•••• •••• •••• 1111')).toBeTruthy();
  expect(screen.getByText(/has expired, please update Payment method to purchase/)).toBeTruthy();
  expect(screen.getByText('Change payment method')).toBeTruthy();
});

const stops = 'You’ve removed International calls & text';

// Each row gives the case, the wallet balance, whether the plan pauses, and the whole text of the
// note.
test.each([
  ['while the plan and its price stay', 0, false, `${stops}, from the 11 January you’ll be paying $25/mth`],
  ['not after a credit that lowers one payment', 10, false, stops],
  ['not when the plan pauses that day', 0, true, stops],
])('the note about removed calls names a monthly price %s', async (_, walletBalance, isPaused, text) => {
  // The next payment is 25 less the wallet balance. A balance of 0 leaves 25, which is also the
  // monthly price; a balance of 10 leaves 15, which holds for one payment only, so the note must
  // not call it monthly.
  ServiceContext.setState({
    service: Service.Construct({ serviceId: 1, walletBalance }),
    serviceProducts: Product.ConstructList([{ id: 1, type: 'PLAN', family: 'CORE' }]),
    atuSchedule: ATUSchedule.Construct({ isPaused, isEnabled: true, paymentRetries: 0, items: [] }),
    planLoad: 'loaded',
    nextRechargeDate: DateTime.local(2027, 1, 11),
    hasNextRechargeDate: true,
    nextRechargeAmount: 25 - walletBalance,
    hasNextRechargeAmount: true,
  });
  await render(
    <ServiceContextProvider>
      <IDDStopNote />
    </ServiceContextProvider>,
  );
  // A string has to match the full text, so the shorter expectation also proves that no price
  // follows.
  expect(screen.getByText(text)).toBeTruthy();
});
