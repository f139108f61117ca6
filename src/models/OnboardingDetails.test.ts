/*
 * Checks how an order becomes the sign-up request and how `update` copies it. One full order is
 * built up front and shared by several tests, which works because each change returns a new
 * instance and leaves the old one as it was. The cases cover a complete order, a SIM bought in a
 * shop, missing details and replaced records.
 */
import { SIMChannelEnum, SIMTypeEnum } from '../base/AppEnums';
import { Address } from './Address';
import { Campaign } from './Campaign';
import { DeliveryProduct } from './DeliveryProduct';
import { OnboardingDetails } from './OnboardingDetails';
import { PlanProduct } from './PlanProduct';
import { Product } from './Product';

/**
 * "None" is sent as an empty street type, while an address without the field gains none.
 */
const home = { formattedAddress: '1 Smith, Perth WA 6000', streetType: 'None' };
/**
 * The empty last name passes because only null counts as missing. The day comes first in `dob`, so
 * it is sent as "1985-03-07".
 */
const customer = { firstName: 'Ann', lastName: '', email: 'ann@example.com', password: 'secret', dob: '07/03/1985' };

/**
 * `paymentDetails` is given without `deviceData`, so the default "{}" is lost and the request
 * holds undefined.
 */
const order = OnboardingDetails.ConstructEmpty().update({
  ...customer,
  plan: PlanProduct.Construct({ id: 7, type: 'PLAN' }),
  deliveryMethod: DeliveryProduct.Construct({ id: 8, type: 'EXPRESS_DELIVERY' }),
  selectedProducts: [Product.Construct({ productId: 'b', type: 'ADDON' }), Product.Construct({ id: 5 })],
  deliveryAddress: Address.Construct({ formattedAddress: 'Work' }),
  residentialAddress: Address.Construct(home),
  promoCode: Campaign.Construct({ campaignId: 1, title: '', description: '', code: 'TREE' }),
  externalId: 'x1',
  keepCurrentNumber: true,
  currentNumber: '0412345678',
  paymentDetails: { token: 't', nonce: 'n' },
});

test('makes the sign-up request of an order', () => {
  // Strict equality tells a key holding undefined from a missing one, which matters for
  // `deviceData`.
  expect(OnboardingDetails.MapToRequestBody(order)).toStrictEqual({
    tnc: { revision: 'string' },
    relatedParty: { ...customer, dob: '1985-03-07' },
    postalAddress: { formattedAddress: 'Work' },
    billingAddress: { ...home, streetType: '' },
    productOrderItems: [
      { productId: 7, type: 'PLAN' },
      { productId: 8, type: 'EXPRESS_DELIVERY' },
      { productId: 'b', type: 'ADDON' },
      { productId: 5, type: '' },
    ],
    promoCode: 'TREE',
    simType: 'PHYSICAL',
    sim: { msisdn: '', iccid: '', simChannel: 'NON_RETAIL', simType: 'PHYSICAL', productId: null },
    externalId: 'x1',
    payment: { nonce: 'n', deviceData: undefined },
    portin: { birthdate: '1985-03-07', msisdn: '0412345678' },
  });
});

test('leaves out what an order from a shop does not have', () => {
  const body = OnboardingDetails.MapToRequestBody(
    OnboardingDetails.Construct({
      ...customer,
      deliveryMethod: null,
      useNewNumber: true,
      keepCurrentNumber: false,
      simChannel: SIMChannelEnum.RETAIL,
      simType: SIMTypeEnum.ESIM,
      retailSimDetails: { simProductId: 9, simType: SIMTypeEnum.ESIM, msisdn: '0499', iccid: '89' },
    }),
  );
  // The array has to match in length, so a single item shows that the null delivery method was
  // left out.
  expect(body).toMatchObject({
    productOrderItems: [{ productId: null, type: '' }],
    promoCode: null,
    postalAddress: Address.ConstructEmpty().responseData,
    sim: { msisdn: '0499', iccid: '89', simChannel: 'RETAIL', simType: 'ESIM', productId: 9 },
    payment: { nonce: '', deviceData: '{}' },
  });
  expect(body).not.toHaveProperty('portin');
  // The default delivery method is an empty one with a null id, so only the plan remains.
  const withoutDeliveryId = OnboardingDetails.Construct(customer);
  expect(OnboardingDetails.MapToRequestBody(withoutDeliveryId).productOrderItems).toHaveLength(1);
});

test('names what is missing', () => {
  // Returns a function because `toThrow` has to make the call itself.
  const send = (patch: object) => () => OnboardingDetails.MapToRequestBody(order.update(patch));
  // The names follow the order of the required list, not that of the patch.
  expect(send({ dob: null, email: null })).toThrow('["email cannot be null","dob cannot be null"]');
  expect(() => OnboardingDetails.MapToRequestBody(OnboardingDetails.ConstructEmpty())).toThrow(/^\["firstName.*dob/);
});

test('changes make a new order and replace records whole', () => {
  const changed = order.update({ creditCardDetails: { last4Digits: '1234', expiry: '03/28' } });
  expect(changed).toMatchObject({ firstName: 'Ann', creditCardDetails: { last4Digits: '1234' } });
  expect(order.creditCardDetails.last4Digits).toBe('');
  expect(changed.paymentDetails).toEqual({ token: 't', nonce: 'n' });
});
