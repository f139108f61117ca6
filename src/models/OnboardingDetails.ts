import { SIMChannelEnum, SIMTypeEnum } from '../base/AppEnums';
import { Address } from './Address';
import type { Campaign } from './Campaign';
import { DeliveryProduct } from './DeliveryProduct';
import { coerceSlashDelimitedDate } from './formatters/coerceSlashDelimitedDate';
import { PlanProduct } from './PlanProduct';
import type { Product } from './Product';

/** A SIM bought in a shop: the plan that it came with, its number and its serial. */
type RetailSimDetails = { simProductId: Product['id']; simType: SIMTypeEnum; msisdn: string; iccid: string };
type PaymentDetails = { token: string; nonce: string; email?: string; deviceData?: string };
type Values = Omit<OnboardingDetails, 'update'>;

const required = ['firstName', 'lastName', 'email', 'password', 'dob'] as const;

/** The order that a new customer is putting together. Every change makes a new instance. */
export class OnboardingDetails {
  readonly plan: PlanProduct = PlanProduct.ConstructEmpty();
  /** The plans on offer. */
  readonly plans: PlanProduct[] = [];
  readonly keepCurrentNumber: boolean | null = null;
  readonly useNewNumber: boolean | null = null;
  /** The number to bring along. */
  readonly currentNumber: string | null = null;
  readonly firstName: string | null = null;
  readonly lastName: string | null = null;
  /** As typed: "DD/MM/YYYY". */
  readonly dob: string | null = null;
  readonly email: string | null = null;
  readonly password: string | null = null;
  /** "card" or "paypal"; never sent. */
  readonly paymentMethod: string | null = null;
  readonly simType: SIMTypeEnum = SIMTypeEnum.PLASTIC;
  readonly simChannel: SIMChannelEnum = SIMChannelEnum.NON_RETAIL;
  readonly retailSimDetails: RetailSimDetails = {
    simProductId: null,
    simType: SIMTypeEnum.PLASTIC,
    msisdn: '',
    iccid: '',
  };
  readonly residentialAddress: Address = Address.ConstructEmpty();
  /** Where a physical SIM is posted. */
  readonly deliveryAddress: Address = Address.ConstructEmpty();
  /** Null for an eSIM and a SIM bought in a shop. */
  readonly deliveryMethod: DeliveryProduct | null = DeliveryProduct.ConstructEmpty();
  /** Add-ons and boosters, in the order in which they were chosen. */
  readonly selectedProducts: Product[] = [];
  readonly promoCode: Campaign | null = null;
  /** The marketing id that belongs to the e-mail address. */
  readonly externalId: string | null = null;
  readonly payPalDetails = { token: '', nonce: '', paypalEmailId: '' };
  /** What the summary shows of the card. */
  readonly creditCardDetails = { last4Digits: '', expiry: '' };
  readonly paymentDetails: PaymentDetails = { token: '', nonce: '', email: '', deviceData: '{}' };

  private constructor(values: Partial<Values>) {
    Object.assign(this, values);
  }

  static Construct(values: Partial<Values>) {
    return new OnboardingDetails(values);
  }

  static ConstructEmpty() {
    return new OnboardingDetails({});
  }

  /** Each given field replaces the old one whole, records like `paymentDetails` too. */
  update(patch: Partial<Values>) {
    return new OnboardingDetails({ ...this, ...patch });
  }

  /** The sign-up request. Fails with a list of what is missing, as JSON. */
  static MapToRequestBody(order: OnboardingDetails) {
    const missing = required.filter((field) => order[field] === null);
    if (missing.length > 0) throw new Error(JSON.stringify(missing.map((field) => `${field} cannot be null`)));

    const { firstName, lastName, email, password, simType, simChannel, retailSimDetails } = order;
    const dob = coerceSlashDelimitedDate(order.dob!);
    const products = [
      order.plan,
      ...(order.deliveryMethod?.id ? [order.deliveryMethod] : []),
      ...order.selectedProducts,
    ];
    return {
      tnc: { revision: 'string' },
      relatedParty: { firstName, lastName, email, password, dob },
      postalAddress: Address.MapToHALMAddress(order.deliveryAddress),
      billingAddress: Address.MapToHALMAddress(order.residentialAddress),
      productOrderItems: products.map(({ id, rawType }) => ({ productId: id, type: rawType })),
      promoCode: order.promoCode ? order.promoCode.code : null,
      simType,
      sim: {
        msisdn: retailSimDetails.msisdn,
        iccid: retailSimDetails.iccid,
        simChannel,
        simType,
        productId: retailSimDetails.simProductId,
      },
      externalId: order.externalId,
      payment: { nonce: order.paymentDetails.nonce, deviceData: order.paymentDetails.deviceData },
      ...(order.keepCurrentNumber && { portin: { birthdate: dob, msisdn: order.currentNumber } }),
    };
  }
}
