/*
 * Reads a promotion from its record, which stays unchanged, and builds its benefits anew on each
 * read.
 */
import { Benefit, type BenefitRecord } from './Benefit';

export type CampaignRecord = {
  campaignId: number | string;
  title?: string;
  description?: string;
  code?: string | null;
  benefits?: BenefitRecord[];
};

/** A promotion. */
export class Campaign {
  private constructor(readonly responseData: CampaignRecord) {}

  static Construct(record: CampaignRecord) {
    return new Campaign(record);
  }

  static ConstructList(records: CampaignRecord[]) {
    return records.map(Campaign.Construct);
  }

  get id() {
    return this.responseData.campaignId;
  }

  get name() {
    return this.responseData.title;
  }

  get description() {
    return this.responseData.description;
  }

  get code() {
    return this.responseData.code || '';
  }

  get benefits() {
    return Benefit.ConstructList(this.responseData.benefits ?? []);
  }

  get amount() {
    // Takes the first benefit of a known type: an unknown key followed by `DOLLARS` with "-10"
    // gives "-$10", and null means that none is known.
    return this.benefits.find(({ isValidType }) => isValidType)?.value ?? null;
  }
}
