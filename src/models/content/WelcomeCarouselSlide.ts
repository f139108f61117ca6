import { AppConfig } from '../../base/AppConfig';

export type WelcomeCarouselSlideRecord = { headline: string; text: string; iconRef: string; sortOrder: number };

export class WelcomeCarouselSlide {
  private constructor(readonly responseData: WelcomeCarouselSlideRecord) {}

  static Construct(record: WelcomeCarouselSlideRecord) {
    return new WelcomeCarouselSlide(record);
  }

  /** The slides in the order in which they are shown. */
  static ConstructList(records: readonly WelcomeCarouselSlideRecord[]) {
    return [...records].sort((a, b) => a.sortOrder - b.sortOrder).map(WelcomeCarouselSlide.Construct);
  }

  /** The buy store holds them. No page shows slides. */
  static readonly Defaults = WelcomeCarouselSlide.ConstructList(AppConfig.defaultWelcomeCarouselSlides);

  get headline() {
    return this.responseData.headline;
  }

  get text() {
    return this.responseData.text;
  }

  get iconRef() {
    return this.responseData.iconRef;
  }

  get sortOrder() {
    return this.responseData.sortOrder;
  }
}
