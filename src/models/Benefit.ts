/**
 * Turns raw benefit records into price texts: the key picks a type, and the type picks the
 * function in `texts` that words the value. An unknown key falls back to `NONE`, whose value
 * passes through unchanged.
 */
export enum BenefitTypeEnum {
  NONE = 0,
  DOLLARS = 1,
  PERCENTAGE = 2,
  /** Goes into the customer's wallet. */
  CREDIT = 3,
}

export type BenefitRecord = { key: string; value: string };

const types: Partial<Record<string, BenefitTypeEnum>> = {
  DOLLARS: BenefitTypeEnum.DOLLARS,
  PERCENTAGE: BenefitTypeEnum.PERCENTAGE,
  'MAIN-BALANCE-CREDIT': BenefitTypeEnum.CREDIT,
};

function dollars(text: string) {
  // Reads whole dollars only, so "-10.50" becomes -10 and then "-$10".
  const amount = Number.parseInt(text, 10);
  return `${amount < 0 ? '-' : ''}$${Math.abs(amount)}`;
}

const texts: Record<BenefitTypeEnum, (value: string) => string> = {
  [BenefitTypeEnum.NONE]: (value) => value,
  [BenefitTypeEnum.DOLLARS]: dollars,
  // Adds the minus only where it is lacking: "10" and "-10" both give "-10%".
  [BenefitTypeEnum.PERCENTAGE]: (value) => `${String(value).startsWith('-') ? '' : '-'}${value}%`,
  [BenefitTypeEnum.CREDIT]: (value) => `$${value}`,
};

/** What a promotion gives. */
export class Benefit {
  private constructor(readonly responseData: BenefitRecord) {}

  static Construct(record: BenefitRecord) {
    return new Benefit(record);
  }

  static ConstructList(records: BenefitRecord[]) {
    return records.map(Benefit.Construct);
  }

  get type() {
    return types[this.responseData.key] ?? BenefitTypeEnum.NONE;
  }

  get isValidType() {
    return this.type !== BenefitTypeEnum.NONE;
  }

  /** As the price summary shows it, such as "-$10". */
  get value() {
    return texts[this.type](this.responseData.value);
  }
}
