/*
 * Picks the section titles and question lists out of a page's modules. The headline, copy and
 * questions come from the first item of their type, found anew at each read.
 */
import { type EmptyItem, emptyPage, type FAQList, makePageItems, type PageEntry, type SectionTitle } from './pageItems';

/** What there is to know about a kind of SIM. */
export class SIMPage {
  static readonly EmptyConstructorParams = emptyPage;
  static readonly EntryTypes = { sectionTitle: 'sectionTitle', faqList: 'faqList' } as const;

  private constructor(readonly pageEntry: PageEntry) {}

  static Construct(entry: PageEntry) {
    return new SIMPage(entry);
  }

  static ConstructEmpty() {
    return new SIMPage(SIMPage.EmptyConstructorParams);
  }

  get items(): (SectionTitle | FAQList | EmptyItem)[] {
    // Other items become empty objects instead of being dropped, so the rest keep their positions
    // in the list.
    return makePageItems(this.pageEntry).map((item) =>
      item.type === 'sectionTitle' || item.type === 'faqList' ? item : {},
    );
  }

  private get sectionTitle() {
    return this.items.find((item) => item.type === 'sectionTitle');
  }

  /**
   * Null when the page has no section title.
   */
  get headline() {
    return this.sectionTitle?.title ?? null;
  }

  get copy() {
    return this.sectionTitle?.content ?? null;
  }

  get FAQs() {
    return this.items.find((item) => item.type === 'faqList') ?? null;
  }
}
