/*
 * Picks the texts and items of the refer-a-friend page out of a content entry. The getters look up
 * modules by their content type through fieldsOf on every access, and the single texts come from
 * the first match.
 */
import { AppTexts } from '../../base/AppTexts';
import { type ContentEntry, emptyPage, type PageEntry, type RichText } from '../../models/content/pageItems';

/** The refer-a-friend page of the content service, which omits empty fields. Missing modules show the app's own texts. */
export class ReferAFriendPage {
  static readonly EmptyConstructorParams = emptyPage;

  private constructor(readonly pageEntry: PageEntry) {}

  static Construct(entry: PageEntry) {
    return new ReferAFriendPage(entry);
  }

  static ConstructEmpty() {
    return new ReferAFriendPage(ReferAFriendPage.EmptyConstructorParams);
  }

  /** The fields of the page's modules of one kind. */
  private fieldsOf(kind: string): ContentEntry['fields'][] {
    const modules = this.pageEntry.fields?.modules ?? [];
    return modules.filter(({ sys }) => sys.contentType?.sys.id === kind).map(({ fields }) => fields);
  }

  get CTATitle(): string {
    // The app's text stands in only for a whole missing module. A module without buttonText gives
    // an empty title.
    const [module] = this.fieldsOf('moduleTextCallToAction');
    return module ? (module.buttonText ?? '') : AppTexts.RFP_CTA_Title;
  }

  get CTAText(): string {
    const [module] = this.fieldsOf('moduleTextCallToAction');
    return module ? (module.smallText ?? '') : AppTexts.RFP_CTA_Text;
  }

  get shareText(): string {
    const [module] = this.fieldsOf('moduleHeader');
    return module ? (module.headline ?? '') : AppTexts.RFP_ShareMessage;
  }

  /**
   * Has no texts to fall back on: without such modules the list is empty. Items keep the order of
   * the page.
   */
  get items(): { iconRef: string; text: RichText }[] {
    return this.fieldsOf('moduleIconRichText').map(({ iconRef, text }) => ({ iconRef, text }));
  }
}
