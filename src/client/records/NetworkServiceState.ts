/** The network services of the customer's line, as the back end names them. */
export const ServiceTypes = {
  CallerId: 'CALLER_ID',
  CallForwardAll: 'CF_UNCONDITIONAL',
  CallForwardUnanswered: 'CF_NO_ANSWER',
  CallForwardUnreachable: 'CF_UNREACHABLE',
  CallForwardBusy: 'CF_BUSY',
} as const;
export type ServiceType = (typeof ServiceTypes)[keyof typeof ServiceTypes];

export type NetworkServiceRecord = {
  serviceName: ServiceType;
  isEnabled: boolean;
  /** Calls go to voicemail rather than to a number. */
  cfToVoicemail?: boolean;
  attributes?: { fmsisdn?: string; noReplyConditionTimer?: number };
};
/**
 * Attributes are required here, so the builder can fill them in without checking that they exist.
 */
export type NetworkServiceBody = Omit<NetworkServiceRecord, 'attributes'> &
  Required<Pick<NetworkServiceRecord, 'attributes'>>;

const DEFAULT_SECONDS_TO_RING = 10;

/** Caller ID or one rule of call forwarding. */
export class NetworkServiceState {
  /**
   * The record is kept as it is, not copied: a change to it would show in the getters.
   */
  private constructor(readonly responseData: NetworkServiceRecord) {}

  static Construct(record: NetworkServiceRecord) {
    return new NetworkServiceState(record);
  }

  /** What a request sends to bring the line into this state. */
  static ToRequestBodyMap(state: NetworkServiceState): NetworkServiceBody {
    const body = new NetworkServiceStateRequestBodyBuilder(state);
    // Only a leading 0 is replaced: 0400111222 becomes 61400111222, while 61400111222 and
    // +61400111222 stay. Without a number the field is left out.
    if (state.fmsisdn) body.fmsisdn(state.fmsisdn.replace(/^0/, '61'));
    // The timer goes out for this service alone, even if the record has none, as the getter then
    // gives 10. A timer in a record of another service is dropped.
    if (state.serviceType === ServiceTypes.CallForwardUnanswered) {
      body.noReplyConditionTimer(state.noReplyConditionTimer);
    }
    return body.build();
  }

  get serviceType() {
    return this.responseData.serviceName;
  }

  get isEnabled() {
    return this.responseData.isEnabled;
  }

  get fmsisdn() {
    const number = this.responseData.attributes?.fmsisdn;
    return number ? String(number) : null; // it may be a JSON number
  }

  get cfToVoicemail() {
    return this.responseData.cfToVoicemail ?? false;
  }

  get noReplyConditionTimer() {
    // With || a timer of 0 also becomes 10; ?? would let the 0 through.
    return this.responseData.attributes?.noReplyConditionTimer || DEFAULT_SECONDS_TO_RING;
  }

  get toVoicemail() {
    return this.cfToVoicemail && this.isEnabled;
  }

  /**
   * Not the opposite of toVoicemail: both are false while the service is off. It doesn't tell
   * whether a number is set.
   */
  get toAnotherNumber() {
    return !this.cfToVoicemail && this.isEnabled;
  }
}

/**
 * Starts with fresh attributes, so filling them in leaves the state's own record alone. The
 * methods return the builder for chaining, and build hands out the body itself, not a copy.
 */
export class NetworkServiceStateRequestBodyBuilder {
  private readonly body: NetworkServiceBody;

  constructor({ responseData: { serviceName, isEnabled, cfToVoicemail } }: NetworkServiceState) {
    this.body = { serviceName, isEnabled, cfToVoicemail, attributes: {} };
  }

  fmsisdn(number: string) {
    this.body.attributes.fmsisdn = number;
    return this;
  }

  noReplyConditionTimer(seconds: number) {
    this.body.attributes.noReplyConditionTimer = seconds;
    return this;
  }

  build() {
    return this.body;
  }
}
