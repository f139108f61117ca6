/*
 * Wraps one reply about a customer's identity check and answers questions about it. The reply is
 * kept as it came, and the getters derive their values from it at each read, filling gaps with
 * defaults. The status, sources and fields are handed to their own classes, which do the sorting
 * and the finer questions.
 */
import { GreenIdVerificationStatusEnum } from '../../base/AppEnums';
import { type GreenIdFieldRecord, GreenIdFields } from './GreenIdFields';
import type { GreenIdSourceRecord } from './GreenIdSourceGroup';
import { GreenIdSources } from './GreenIdSources';
import { GreenIdStatus } from './GreenIdStatus';

/**
 * Nearly every level may be absent or null, so read it through the getters, which supply the
 * defaults.
 */
export type GreenIdRecord = {
  greenIdResponse?: {
    verificationResult?: {
      verificationId?: string | null;
      overallVerificationStatus?: GreenIdVerificationStatusEnum | null;
    } | null;
    sourceFields?: { fieldList?: GreenIdFieldRecord[] | null } | null;
  } | null;
  sourcesData?: GreenIdSourceRecord[] | null;
  greenIdNameChangeRequired?: boolean;
  /** The text that came with the reply. */
  message?: string;
};

const { NOT_STARTED, IN_PROGRESS, PENDING, VERIFIED, VERIFIED_ADMIN, VERIFIED_WITH_CHANGES } =
  GreenIdVerificationStatusEnum;

/** A customer's whole identity check: its result, the documents that may be tried and their form fields. */
export class GreenId {
  /**
   * Each empty instance holds this same object, so a change to it would show in all of them.
   */
  static readonly EmptyConstructorParams: GreenIdRecord = {
    sourcesData: [],
    greenIdResponse: {},
    greenIdNameChangeRequired: false,
    message: '',
  };

  private constructor(readonly responseData: GreenIdRecord) {}

  static Construct(record: GreenIdRecord) {
    return new GreenId(record);
  }

  static ConstructEmpty() {
    return new GreenId(GreenId.EmptyConstructorParams);
  }

  get message() {
    return this.responseData.message;
  }

  get greenIdResponse() {
    return this.responseData.greenIdResponse;
  }

  get greenIdNameChangeRequired() {
    return this.responseData.greenIdNameChangeRequired;
  }

  get verificationId() {
    return this.greenIdResponse?.verificationResult?.verificationId ?? '';
  }

  get overallVerificationStatus() {
    // A null status becomes NOT_STARTED as well, which is neither verified nor pending.
    return this.greenIdResponse?.verificationResult?.overallVerificationStatus ?? NOT_STARTED;
  }

  get isVerified() {
    return [VERIFIED, VERIFIED_ADMIN, VERIFIED_WITH_CHANGES].includes(this.overallVerificationStatus);
  }

  get isPending() {
    return [PENDING, IN_PROGRESS].includes(this.overallVerificationStatus);
  }

  get status() {
    return GreenIdStatus.Construct({
      verificationId: this.verificationId,
      status: this.overallVerificationStatus,
      verified: this.isVerified,
      message: this.message,
    });
  }

  /**
   * Builds new groups at each read: keep the result if you read it often, and don't expect changes
   * made to it to last.
   */
  get sources() {
    return GreenIdSources.Construct(this.responseData.sourcesData ?? []);
  }

  get fields() {
    return GreenIdFields.Construct(this.greenIdResponse?.sourceFields?.fieldList ?? []);
  }

  /**
   * Gives undefined for an unknown id, and for 'regodvs', which only carries the licences' common
   * attempts.
   */
  findSource(sourceId: string) {
    return this.sources.find(sourceId);
  }
}
