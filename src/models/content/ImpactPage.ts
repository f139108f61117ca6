import { emptyPage, entryTypes, makePageItems, type PageEntry } from './pageItems';

/** The page about what the community's trees have done. */
export class ImpactPage {
  static readonly EmptyConstructorParams = emptyPage;
  static readonly EntryTypes = entryTypes;

  private constructor(readonly pageEntry: PageEntry) {}

  static Construct(entry: PageEntry) {
    return new ImpactPage(entry);
  }

  static ConstructEmpty() {
    return new ImpactPage(ImpactPage.EmptyConstructorParams);
  }

  /** The community's trees, as the content service words them. */
  get totalTrees() {
    return this.pageEntry.fields?.extraData ?? null;
  }

  get items() {
    return makePageItems(this.pageEntry);
  }
}
