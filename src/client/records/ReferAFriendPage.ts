import { AppTexts } from '../../base/AppTexts';

type Module = { sys?: { contentType?: { sys?: { id?: string } } }; fields?: Record<string, any> };
type PageEntry = { fields?: { name?: string; extraData?: unknown; modules?: Module[] } };
/** What a module of the page becomes; a module of another kind gives an empty record. */
type PageItem = { title?: string; text?: any; iconRef?: string };

const makers: Record<string, (fields: Record<string, any>) => PageItem> = {
  moduleTextCallToAction: ({ buttonText, smallText }) => ({ title: buttonText, text: smallText }),
  moduleHeader: ({ headline }) => ({ text: headline }),
  moduleIconRichText: ({ iconRef, text }) => ({ iconRef, text }),
};

/** The refer-a-friend page of the content service, with the app's own texts for modules that it lacks. */
export class ReferAFriendPage {
  static readonly EmptyConstructorParams: PageEntry = { fields: { name: '', extraData: null, modules: [] } };

  private constructor(readonly pageEntry: PageEntry) {}

  static Construct(entry: PageEntry) {
    return new ReferAFriendPage(entry);
  }

  static ConstructEmpty() {
    return new ReferAFriendPage(ReferAFriendPage.EmptyConstructorParams);
  }

  private all(kind: keyof typeof makers) {
    const modules = this.pageEntry.fields?.modules ?? [];
    return modules
      .filter((module) => module.sys?.contentType?.sys?.id === kind)
      .map((module) => makers[kind](module.fields ?? {}));
  }

  get CTATitle(): string | undefined {
    const [first] = this.all('moduleTextCallToAction');
    return first ? first.title : AppTexts.RFP_CTA_Title;
  }

  get CTAText(): string | undefined {
    const [first] = this.all('moduleTextCallToAction');
    return first ? first.text : AppTexts.RFP_CTA_Text;
  }

  get shareText(): string | undefined {
    const [first] = this.all('moduleHeader');
    return first ? first.text : AppTexts.RFP_ShareMessage;
  }

  get items() {
    return this.all('moduleIconRichText');
  }
}
