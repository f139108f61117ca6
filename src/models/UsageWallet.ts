/*
 * Shows one allowance of calls, messages or data. The wallet type picks an entry in a table that
 * holds the icon, label, unit, order and conversion, and the getters read their answers from it.
 * Remaining and total go through the same conversion, while the progress is worked out from the
 * raw amounts, so rounding doesn't affect it.
 */
import { DateTime } from 'luxon';
import { convertKbToGb } from './formatters/convertKbToGb';
import { parseDate } from './formatters/dates';

/**
 * Names and values must stay the same, since `walletType` looks the record's text up by name.
 */
export enum UsageWalletTypeEnum {
  CALLS = 'CALLS',
  SMS = 'SMS',
  DATA = 'DATA',
  NONE = 'NONE',
}

export type UsageWalletRecord = {
  walletType?: string;
  /** Seconds of calls, messages, or kilobytes of data. */
  allowanceRemaining?: number;
  allowanceTotal?: number;
  expiry?: string | null;
  unlimited?: boolean;
};

/**
 * Whole minutes stay a number: 120 seconds give 2. Others become text with one decimal: 90 give
 * "1.5", and 3599 are rounded up to "60.0".
 */
function toMinutes(seconds: number) {
  const minutes = seconds / 60;
  return Number.isInteger(minutes) ? minutes : (Math.round(minutes * 10) / 10).toFixed(1);
}
const asIs = (amount: number) => amount;

type Kind = {
  order: number;
  unit: string;
  iconRef: string;
  label: string;
  convert(amount: number): number | string;
};
/**
 * The `Record` type demands an entry for each wallet type, so a new one can't be forgotten here.
 */
const kinds: Record<UsageWalletTypeEnum, Kind> = {
  NONE: { order: 0, unit: '', iconRef: 'sphere', label: 'Units left', convert: asIs },
  DATA: { order: 1, unit: 'GB', iconRef: 'cloud', label: 'Data left', convert: convertKbToGb },
  SMS: { order: 2, unit: '', iconRef: 'comment', label: 'SMS left', convert: asIs },
  CALLS: { order: 3, unit: '', iconRef: 'phone', label: 'Mins left', convert: toMinutes },
};

/** One allowance of a product: how much of it is left. */
export class UsageWallet {
  private constructor(readonly responseData: UsageWalletRecord) {}

  static Construct(record: UsageWalletRecord) {
    return new UsageWallet(record);
  }

  static ConstructList(records: UsageWalletRecord[]) {
    return records.map(UsageWallet.Construct);
  }

  get walletType() {
    // A missing or unknown type becomes NONE, which keeps the lookup in `kinds` from failing.
    return UsageWalletTypeEnum[this.responseData.walletType as UsageWalletTypeEnum] ?? UsageWalletTypeEnum.NONE;
  }

  get typeMap() {
    return kinds[this.walletType];
  }

  get order() {
    return this.typeMap.order;
  }

  get unit() {
    return this.typeMap.unit;
  }

  get iconRef() {
    return this.typeMap.iconRef;
  }

  get label() {
    return this.typeMap.label;
  }

  get data() {
    return this.typeMap.convert(this.allowanceRemaining ?? 0);
  }

  get total() {
    return this.typeMap.convert(this.allowanceTotal ?? 0);
  }

  /** The share that is used up, in percent; 0 for an empty allowance. */
  get progress() {
    // Reads the getters of this wallet. A missing remainder counts as 0, hence as all used up.
    // With 4 left of 10 the result is 60.
    const { allowanceRemaining = 0, allowanceTotal } = this;
    return allowanceTotal ? ((allowanceTotal - allowanceRemaining) / allowanceTotal) * 100 : 0;
  }

  /** An allowance without an expiry counts as expiring right now. */
  get expiry() {
    const { expiry } = this.responseData;
    return expiry ? parseDate(expiry) : DateTime.now();
  }

  /**
   * Stays undefined when the record doesn't say, and has no influence on `progress` or `data`.
   */
  get unlimited() {
    return this.responseData.unlimited;
  }

  get allowanceRemaining() {
    return this.responseData.allowanceRemaining;
  }

  get allowanceTotal() {
    return this.responseData.allowanceTotal;
  }
}
