import { Address, type AddressRecord } from './Address';

export type AccountRecord = {
  account: {
    accountNumber?: string;
    isEmailVerified?: boolean;
    isVerified?: boolean;
    verificationSource?: string;
    /** "Braintree": verified through the payment card. */
    verificationType?: string;
    /** An e-mail change that waits for its verification. */
    newUnverifiedEmail?: string | null;
  };
  relatedParty: {
    firstName?: string;
    lastName?: string;
    preferredName?: string;
    dob?: string | null;
    email?: string | null;
  };
  postalAddress?: AddressRecord | null;
  billingAddress?: AddressRecord | null;
};

const addressOf = (record?: AddressRecord | null) => (record ? Address.Construct(record) : Address.ConstructEmpty());

/** The customer's account. Shown fields that the back end left out read "-". */
export class Account {
  private constructor(readonly responseData: AccountRecord) {}

  static Construct(record: AccountRecord) {
    return new Account(record);
  }

  static ConstructEmpty() {
    const emptyAddress = Address.ConstructEmpty().responseData;
    return new Account({
      account: { accountNumber: '', isEmailVerified: false, isVerified: false, verificationSource: '' },
      relatedParty: { firstName: '', lastName: '', dob: '', email: '' },
      postalAddress: emptyAddress,
      billingAddress: emptyAddress,
    });
  }

  /** How the app addresses the customer. */
  get displayedName() {
    const { preferredName } = this;
    return preferredName && preferredName !== '-' ? preferredName : this.firstName;
  }

  get firstName() {
    const { firstName = '-' } = this.responseData.relatedParty;
    return firstName;
  }

  get lastName() {
    const { lastName = '-' } = this.responseData.relatedParty;
    return lastName;
  }

  get preferredName() {
    const { preferredName = '-' } = this.responseData.relatedParty;
    return preferredName;
  }

  /** The names to send, where "-" may be a real one. Empty if the back end has none. */
  get names() {
    const { firstName = '', lastName = '' } = this.responseData.relatedParty;
    return { firstName, lastName };
  }

  get dob() {
    return this.responseData.relatedParty.dob ?? null;
  }

  get email() {
    return this.responseData.relatedParty.email ?? null;
  }

  get accountNumber() {
    const { accountNumber = '-' } = this.responseData.account;
    return accountNumber;
  }

  get newUnverifiedEmail() {
    return this.responseData.account.newUnverifiedEmail ?? null;
  }

  get verificationSource() {
    const { verificationSource = '' } = this.responseData.account;
    return verificationSource;
  }

  get isEmailVerified() {
    return Boolean(this.responseData.account.isEmailVerified);
  }

  get isVerified() {
    return Boolean(this.responseData.account.isVerified);
  }

  /** Verified through the payment card, so no documents are asked for. */
  get isBinVerified() {
    return this.responseData.account.verificationType === 'Braintree' && this.isVerified;
  }

  /** False only for the account that stands in until the customer's own is loaded. */
  get isInitialised() {
    return this.responseData.account.accountNumber !== '';
  }

  get postalAddress() {
    return addressOf(this.responseData.postalAddress);
  }

  get billingAddress() {
    return addressOf(this.responseData.billingAddress);
  }
}
