/*
 * Feeds page changes to the rendered analytics provider and checks which form events reach the
 * native side and under which form an error is filed. The form is remembered from page to page, so
 * the order of visits within a test matters.
 */
import { render } from '@testing-library/react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { NavigationService } from '../../base/NavigationService';
import { PlanProduct } from '../../models/SDKModels';
import { BuyContext } from '../buy/BuyContext';
import { ServiceContextProvider } from '../service/ServiceContext';
import { AnalyticsContext, AnalyticsContextProvider } from './AnalyticsContext';

const mockSent = jest.fn();
// The wrapper looks `mockSent` up only when an event is logged; Jest moves this call above the
// constant, which has no value yet at that point.
jest.mock('../../native/appAnalytics', () => ({ logEvent: (...event: unknown[]) => mockSent(...event) }));

const goTo = (routeName: string) => Actioner.trigger(keyDefs.NAVIGATE, { routeName });

beforeEach(async () => {
  await render(
    <ServiceContextProvider>
      <AnalyticsContextProvider />
    </ServiceContextProvider>,
  );
  // Drops whatever rendering has logged, so that the tests see their own events only.
  mockSent.mockClear();
});

it('follows customers through the forms', () => {
  goTo('BuyEmailPage'); // no plan yet: that is no purchase
  BuyContext.getState().setOnboardingDetails({ plan: PlanProduct.Construct({ id: 1, name: 'Medium', price: 40 }) });
  // The delivery page and the home add no event, but the home ends the form: the SIM page before
  // it is logged under `app_buy`, the one after it under none.
  for (const page of ['BuyEmailPage', 'BuyDeliveryMethodPage', 'SimCardScanPage', 'TabHome', 'SimCardInputPage']) {
    goTo(page);
  }
  goTo('PlanRepurchaseSummaryPage');
  expect(mockSent.mock.calls).toEqual([
    ['form_step', { form_name: 'app_buy', step_name: 'Email', plan_name: 'Medium' }],
    ['form_step', { form_name: 'app_buy', step_name: 'SimCardScanPage' }],
    ['form_step', { form_name: undefined, step_name: 'SimCardInputPage' }],
    ['form_start', { form_name: 'app_buy_new_plan' }],
    ['form_step', { form_name: 'app_buy_new_plan', step_name: 'PlanRepurchaseSummaryPage' }],
  ]);
});

it('names the form in which a field was wrong, also on a page that logs its own step', () => {
  const errors = jest.fn();
  const { remove } = Actioner.addListener(keyDefs.FORM_ERROR, errors);
  const getActiveRoute = jest.spyOn(NavigationService, 'getActiveRoute');
  getActiveRoute.mockReturnValue({ routeName: 'PromoCodeInputPage' });
  // The page names its form itself. Arriving there must keep that name, and going home must clear
  // it.
  AnalyticsContext.getState().logFormStep('app_buy', 'Promo Code');
  for (const page of ['PromoCodeInputPage', 'TabHome']) {
    goTo(page); // the hub hears of a page once it is there
    Actioner.trigger(keyDefs.FORM_FIELD_VALIDATE_ERROR, { form_field: 'code', error_message: 'No code' });
  }
  expect(errors.mock.calls).toMatchObject([
    [{ form_name: 'app_buy', form_field: 'code', error_message: 'No code' }],
    [{ form_name: undefined }],
  ]);
  getActiveRoute.mockRestore();
  remove();
});
