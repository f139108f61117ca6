import type { AccountRecord } from '../../src/models/Account';
import type { AddressRecord } from '../../src/models/Address';
import type { ScheduleRecord } from '../../src/models/ATUSchedule';
import type { OrderRecord } from '../../src/models/Order';
import type { PaymentMethodRecord } from '../../src/models/PaymentMethod';
import type { ProductRecord } from '../../src/models/Product';
import type { ServiceRecord } from '../../src/models/Service';

export type NetworkService = {
  serviceName: string;
  isEnabled: boolean;
  cfToVoicemail: boolean;
  attributes: { fmsisdn?: string; noReplyConditionTimer?: number };
};

export type PaymentRow = {
  paymentId: number;
  paymentType: string;
  totalPrice: number;
  cashWalletContribution: number;
  tstamp: string;
  items: { productName: string; discountPrice: number }[];
};

export type WalletRow = { tstamp: string; description: string; amount: number; entryType: 'credit' | 'debit' };

/** `friend`: whose code it was. */
export type Credit = { amount: number; reason: string; friend?: Customer };

export type IdentityCheck = {
  verificationId: string;
  status: string;
  /** Attempts left, by source. */
  attempts: Record<string, number>;
};

/** All that the back end holds of one customer. */
export type Customer = {
  id: number;
  /** What this customer is there to show; empty for people who signed up. */
  about: string;
  email: string;
  password: string;
  /** Those before. */
  oldPasswords: string[];
  account: AccountRecord;
  order: OrderRecord;
  /** Null until the service is activated. */
  service: ServiceRecord | null;
  serviceProducts: ProductRecord[];
  /** Kilobytes from the plan and the data bank since the last renewal. */
  usedData: number;
  schedule: Required<ScheduleRecord> | null;
  activeSince: string | null;
  nextRenewal: string | null;
  payment: PaymentMethodRecord;
  payments: PaymentRow[];
  wallet: WalletRow[];
  /** Goes into the wallet when the service is active. */
  promisedCredit: Credit | null;
  /** Promo codes. */
  usedCodes: string[];
  preferences: Record<string, unknown>;
  marketing: Record<'email' | 'push' | 'sms', { isEnabled: boolean }>;
  network: { lastUpdated: string; services: NetworkService[] };
  identity: IdentityCheck | null;
  loyaltyPoints: number;
  donatedPoints: number;
  pushToken: string | null;
  /** Until when the last security code counts. */
  otpExpiry: string | null;
};

export const homeAddress: AddressRecord = {
  cadastralIdentifier: null,
  complexLevelIdentifier: null,
  complexLevelNumber: null,
  complexLevelType: null,
  complexUnitIdentifier: '4',
  complexUnitType: 'UNIT',
  formattedAddress: 'UNIT 4, 18 WATTLE STREET, ULTIMO NSW 2007',
  localityName: 'ULTIMO',
  lotIdentifier: null,
  postcode: '2007',
  siteName: null,
  stateTerritory: 'NSW',
  streetName: 'WATTLE',
  streetNumber1: '18',
  streetNumber2: null,
  streetPrefix: null,
  streetSuffix: null,
  streetType: 'STREET',
};
