import { contentFileURL } from './contentFileURL';

/** A text of the content service, or a node of it. */
export type RichText = {
  nodeType: string;
  value?: string;
  marks?: { type: string }[];
  content?: RichText[];
  data?: { uri?: string; target?: { fields?: { title?: string; file?: ContentFile } } };
};
type ContentFile = { url: string; details?: { image?: { width: number; height: number } } };

/** An entry of the content service; its links hold the linked entries themselves. */
export type ContentEntry = {
  sys: { id: string; contentType?: { sys: { id: string } } };
  fields: Record<string, any>;
};

/** A page: an entry with a list of modules. */
export type PageEntry = {
  sys?: ContentEntry['sys'];
  fields?: { name?: string; extraData?: string | number | null; modules?: ContentEntry[] };
};

/** The kinds of items, by which a page picks how to draw them. */
export const entryTypes = { stack: 'stack', block: 'block', sectionTitle: 'sectionTitle', faqList: 'faqList' } as const;

export const emptyPage: PageEntry = { fields: { name: '', extraData: null, modules: [] } };

export type SectionTitle = { type: 'sectionTitle'; title: string; content: RichText; iconRef: string; id: string };
export type Block = { type: 'block'; backgroundColor: string; items: PageItem[]; id: string };
export type StackCard = { imageURL: string; title: string; content: RichText; id: string };
export type Stack = { type: 'stack'; title: string; cards: StackCard[]; isStacked: boolean; id: string };
export type FAQ = { title: string; content: RichText; id: string };
export type FAQList = { type: 'faqList'; title: string; items: FAQ[]; id: string };
/** A module that the page has no use for. */
export type EmptyItem = { type?: undefined };
export type PageItem = SectionTitle | Block | Stack | FAQList | EmptyItem;

/** The address of a linked picture; empty when there is none. */
export function linkedImageURL(image?: ContentEntry | null) {
  const address: string | undefined = image?.fields?.file?.url;
  return address ? contentFileURL(address) : '';
}

/** The linked entries but for those that aren't published: the content service sends them without their fields. */
const published = (entries?: ContentEntry[]) => (entries ?? []).filter(({ fields }) => fields);

/** Blocks in blocks are never drawn, and one may hold itself. */
const isNotBlock = ({ fields }: ContentEntry) => fields.isBlock !== true;

const makers: Record<string, ((module: ContentEntry) => PageItem) | undefined> = {
  moduleTitleRichText: ({ fields: { title, content, iconRef }, sys: { id } }) => ({
    type: 'sectionTitle',
    title,
    content,
    iconRef,
    id,
  }),
  appModuleImpactStack: ({ fields: { isBlock, backgroundColor, title, items, isStacked }, sys: { id } }) =>
    isBlock === true
      ? { type: 'block', backgroundColor, items: published(items).filter(isNotBlock).map(makePageItem), id }
      : {
          type: 'stack',
          title,
          cards: published(items).map((card) => ({
            imageURL: linkedImageURL(card.fields.mainImage),
            title: card.fields.headline,
            content: card.fields.mainText,
            id: card.sys.id,
          })),
          isStacked,
          id,
        },
  moduleFaq: ({ fields: { title, items }, sys: { id } }) => ({
    type: 'faqList',
    title,
    items: published(items).map((faq) => ({ title: faq.fields.title, content: faq.fields.content, id: faq.sys.id })),
    id,
  }),
};

/** What a page draws for one of its modules. */
export function makePageItem(module: ContentEntry): PageItem {
  return makers[module.sys.contentType?.sys.id ?? '']?.(module) ?? {};
}

/** What a page draws, in its order. */
export function makePageItems({ fields }: PageEntry) {
  return (fields?.modules ?? []).map(makePageItem);
}
