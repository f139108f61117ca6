/**
 * Wraps the record of an order's SIM and evens out its gaps: missing texts come back as null, a
 * missing eSIM flag as false and missing attempts as 0. The record itself is kept unchanged.
 */
export type SimRecord = {
  isESIM?: boolean;
  msisdn?: string | null;
  iccid?: string | null;
  simChannel?: string;
  /** "LPA:1$host$ID" */
  esimActivationCode?: string | null;
  esimConfirmationCode?: string | null;
  esimReplacementStatus?: string | null;
  /** The result of the last eSIM installation: "success" or "failed". */
  esimStatus?: string | null;
  esimAttempts?: number | string | null;
};

/** The SIM of an order, physical or eSIM. */
export class SimCardDetails {
  private constructor(readonly responseData: SimRecord) {}

  static Construct(record: SimRecord) {
    return new SimCardDetails(record);
  }

  get isESIM() {
    const { isESIM = false } = this.responseData;
    return isESIM;
  }

  get msisdn() {
    return this.responseData.msisdn ?? null;
  }

  get iccid() {
    return this.responseData.iccid ?? null;
  }

  get esimActivationCode() {
    return this.responseData.esimActivationCode ?? null;
  }

  get esimConfirmationCode() {
    return this.responseData.esimConfirmationCode ?? null;
  }

  get esimReplacementStatus() {
    return this.responseData.esimReplacementStatus ?? null;
  }

  get esimStatus() {
    return this.responseData.esimStatus ?? null;
  }

  get esimAttempts() {
    // Attempts may come as text, so "2" gives 2. Null and an empty text give 0, while a text that
    // is no number gives NaN.
    return Number(this.responseData.esimAttempts || 0);
  }
}
