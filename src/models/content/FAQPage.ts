import {
  type EmptyItem,
  emptyPage,
  entryTypes,
  type FAQ,
  linkedImageURL,
  makePageItems,
  type PageEntry,
} from './pageItems';

type Questions = { type: 'faqList'; title: string; items: Omit<FAQ, 'id'>[] };

/** The page of frequent questions. */
export class FAQPage {
  static readonly EmptyConstructorParams = emptyPage;
  static readonly EntryTypes = entryTypes;

  private constructor(readonly pageEntry: PageEntry) {}

  static Construct(entry: PageEntry) {
    return new FAQPage(entry);
  }

  static ConstructEmpty() {
    return new FAQPage(FAQPage.EmptyConstructorParams);
  }

  /** The cover picture: the first module's. Null when the page is empty, an empty text when it has no picture. */
  get imageURL() {
    const [module] = this.pageEntry.fields?.modules ?? [];
    return module ? linkedImageURL(module.fields?.image) : null;
  }

  get items(): (Questions | EmptyItem)[] {
    return makePageItems(this.pageEntry).map((item) =>
      item.type === 'faqList'
        ? { type: item.type, title: item.title, items: item.items.map(({ title, content }) => ({ title, content })) }
        : {},
    );
  }
}
