import { GreenIdVerificationStatusEnum } from '../../base/AppEnums';

export type GreenIdStatusRecord = {
  status?: GreenIdVerificationStatusEnum | null;
  verified?: boolean | null;
  verificationId?: string | null;
  /** The text that came with the reply. */
  message?: string;
};

/** How far a customer's identity check has come. */
export class GreenIdStatus {
  static readonly EmptyConstructorParams: GreenIdStatusRecord = {
    verificationId: '',
    status: GreenIdVerificationStatusEnum.NOT_STARTED,
    verified: false,
    message: '',
  };

  private constructor(readonly responseData: GreenIdStatusRecord) {}

  static Construct(record: GreenIdStatusRecord) {
    return new GreenIdStatus(record);
  }

  static ConstructEmpty() {
    return new GreenIdStatus(GreenIdStatus.EmptyConstructorParams);
  }

  get status() {
    return this.responseData.status ?? GreenIdVerificationStatusEnum.NOT_STARTED;
  }

  get verified() {
    return Boolean(this.responseData.verified);
  }

  get verificationId() {
    return this.responseData.verificationId ?? '';
  }

  get message() {
    return this.responseData.message;
  }

  /** A customer who was never registered is told apart by the reply's text alone. */
  get hasStarted() {
    const isUnknown = this.message?.includes('No validation record found with email: ');
    return !(isUnknown && this.status === GreenIdVerificationStatusEnum.NOT_STARTED);
  }
}
