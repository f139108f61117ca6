/*
 * Gives access to one legal text: its headline, its formatted copy and the key that tells which
 * text it is. The record is passed through as it came, with no defaults for missing parts.
 */
import type { RichText } from './pageItems';

/** The keys under which the content service keeps the legal texts. */
export enum LegalTypeEnum {
  /**
   * These values have to match the keys in the content service exactly, so renaming a member is
   * harmless but changing its text is not.
   */
  SHORTTERMSCONDITIONS = 'short-terms-and-conditions',
  TERMSCONDITIONS = 'terms-and-conditions',
  CRITICALINFO = 'critical-information-summary',
  PRIVACY = 'privacy-policy',
  ABOUTTARVEL = 'about-tarvel',
  PORTINTERMS = 'portin-terms',
  REFERRALTERMS = 'referral-terms',
  SPEED = 'speed',
}

export type LegalContentRecord = { headline: string; copy: RichText; key: LegalTypeEnum };

export class LegalContent {
  private constructor(readonly responseData: LegalContentRecord) {}

  static Construct(record: LegalContentRecord) {
    return new LegalContent(record);
  }

  static ConstructList(records: LegalContentRecord[]) {
    return records.map(LegalContent.Construct);
  }

  get headline() {
    return this.responseData.headline;
  }

  get copy() {
    return this.responseData.copy;
  }

  get key() {
    return this.responseData.key;
  }
}
