import type { SIMTypeEnum } from '../../base/AppEnums';
import type {
  Asset,
  FAQPage,
  ImpactPage,
  ImpactRange,
  LegalContent,
  LegalTypeEnum,
  PreviousProviderPage,
  SIMPage,
  WelcomeCarouselSlide,
} from '../../models/SDKModels';
import type { Outcome } from '../Outcome';
import type { ReferAFriendPage } from '../records/ReferAFriendPage';

/** A rich-text document of the content service. */
export type RichText = { nodeType?: string; content?: RichText[]; value?: string; [field: string]: unknown };

export type ContentOperations = {
  getWelcomeCarouselSlides(): Outcome<WelcomeCarouselSlide[]>;
  getLegalContent(key: LegalTypeEnum): Outcome<LegalContent>;
  /** The promotion of a SIM bought in a shop. */
  getRetailPromo(entryId: string): Outcome<{ copy: RichText; ctaButtonLabel: string }, string>;
  getPromo(key: string): Outcome<LegalContent>;
  getAsset(assetId: string): Outcome<Asset>;
  getImpactRanges(): Outcome<ImpactRange[]>;
  getImpactPage(): Outcome<ImpactPage>;
  getPromoText(entryId: string): Outcome<string, string>;
  getSIMPage(simType: SIMTypeEnum): Outcome<SIMPage>;
  getFAQPage(): Outcome<FAQPage>;
  getReferAFriendPage(): Outcome<ReferAFriendPage>;
  getPreviousProviderPage(): Outcome<PreviousProviderPage>;
  getDonateDataContent(): Outcome<{ title: string; content: RichText }>;
  getPlantingProgram(): Outcome<{ bodyContent: RichText }>;
  getPlantingLocations(): Outcome<{ bodyContent: RichText }>;
};
