/*
 * Fetches editorial content from Contentful and turns it into the app's page, slide and legal
 * models. Calls run through `ask`, which first lets `explain` unwrap what the service said and
 * then hands the result to the failure function of that call. Queries by content type go through
 * `list`, while single entries are fetched by id through `getFields` or `getPage`, the latter
 * together with linked entries. Most ids come from the app's configuration, the others from the
 * caller.
 */
import { AppConfig } from '../../base/AppConfig';
import type { SIMTypeEnum } from '../../base/AppEnums';
import type { RichText } from '../../models/content/pageItems';
import {
  Asset,
  ErrorResponseFactory,
  FAQPage,
  ImpactPage,
  ImpactRange,
  LegalContent,
  type LegalTypeEnum,
  PreviousProviderPage,
  SIMPage,
  WelcomeCarouselSlide,
} from '../../models/SDKModels';
import { attemptReported } from '../attempt';
import type { ContentClient } from '../createContentClient';
import type { Outcome } from '../Outcome';
import { ReferAFriendPage } from '../records/ReferAFriendPage';

const {
  ErrorDefaults,
  ErrorGetAsset,
  ErrorGetFAQPage,
  ErrorGetImpactPage,
  ErrorGetImpactRanges,
  ErrorGetLegalContent,
  ErrorGetReferAFriendPage,
  ErrorGetSIMPage,
  ErrorGetWelcomeCarouselSlides,
  ErrorPreviousProviderPage,
} = ErrorResponseFactory;
const { contentful: ids } = AppConfig;

/** The service answered, but has nothing of the kind. */
class NothingFound extends Error {
  /**
   * Carries two texts: the general one becomes the error's own message, and `sought` names the key
   * or id that had no result. `ask` passes `sought` on to the failure function.
   */
  constructor(
    kind: 'legal content' | 'promo content' | 'asset',
    readonly sought: string,
  ) {
    super(`unable to get ${kind} from contentful`);
  }
}

/** What the service said of a failure, or else what the request said. */
function explain(error: any) {
  // An error without a response, such as a lost connection or a `NothingFound`, has no `data` here
  // and is returned as it is. `ask` depends on that, since it recognises `NothingFound` by its
  // class afterwards.
  const { status, data } = error.response ?? {};
  if (!data?.message) return error;
  return { name: 'Content service', message: data.message, details: data.details, response: { status } };
}

export function createContentfulAdapter(content: ContentClient) {
  // Runs the work and shapes its failure in two stages: `explain` inside the attempt, `failureOf`
  // after it. The inner rejection keeps the explained error in the path of `attemptReported`, so
  // reporting and failure text start from the same object.
  const ask = <Value, Problem>(work: () => Promise<Value>, failureOf: (error: any) => Problem) =>
    attemptReported(
      () => work().catch((error) => Promise.reject(explain(error))),
      (error) => failureOf(error instanceof NothingFound ? { message: error.sought } : error),
    );
  // Keeps just the `fields` of each entry; the metadata around them is dropped. No match gives an
  // empty array, not an error.
  const list = async (query: object): Promise<any[]> => (await content.getEntries(query)).map(({ fields }) => fields);
  const getFields = async (id: string): Promise<any> => (await content.getEntry(id)).fields;
  /** An entry with what it links to. */
  const getPage = (id: string) => content.getEntry(id, { include: 3 });
  const getPageFields = async (id: string): Promise<any> => (await getPage(id)).fields;
  // Makes the failure a string, as the promo calls declare. An explained error is a plain object,
  // so its name, message and status survive in the JSON.
  const asText = (error: unknown) => JSON.stringify(error);

  return {
    getWelcomeCarouselSlides: () =>
      ask(
        () => list({ content_type: 'welcomeScreen' }).then(WelcomeCarouselSlide.ConstructList),
        ErrorGetWelcomeCarouselSlides,
      ),
    getLegalContent: (key: LegalTypeEnum) =>
      ask(async () => {
        // Takes the first match and ignores further ones. An empty list leaves `first` undefined,
        // which counts as nothing found.
        const [first] = await list({ content_type: 'legalContent', 'fields.key': key });
        if (!first) throw new NothingFound('legal content', `Could not find legal content for key: ${key}`);
        return LegalContent.Construct(first);
      }, ErrorGetLegalContent),
    /** The promotion of a SIM bought in a shop. */
    getRetailPromo: (entryId: string): Outcome<{ copy: RichText; ctaButtonLabel: string }, string> =>
      ask(() => getFields(entryId), asText),
    getPromo: (key: string) =>
      ask(async () => {
        const [first] = await list({ id: ids.promo20gb });
        if (!first) throw new NothingFound('promo content', `Could not find promo content for key: ${key}`);
        return LegalContent.Construct(first);
      }, ErrorGetLegalContent),
    getAsset: (assetId: string) =>
      ask(async () => {
        // An asset can come back without a file. That is treated as nothing found, so
        // `Asset.Construct` does not have to cope with undefined.
        const { file } = (await content.getAsset(assetId)).fields;
        if (!file) throw new NothingFound('asset', `Could not find asset for id: ${assetId}`);
        return Asset.Construct(file);
      }, ErrorGetAsset),
    getImpactRanges: () =>
      ask(() => list({ content_type: 'appModuleImpactRange' }).then(ImpactRange.ConstructList), ErrorGetImpactRanges),
    getImpactPage: () => ask(() => getPage(ids.impactPageId).then(ImpactPage.Construct), ErrorGetImpactPage),
    // Reads the first text node of the first block in `bodyContent`; later blocks and nodes are
    // left out. A document without blocks makes the path throw, which ends as a failure and not as
    // an empty string.
    getPromoText: (entryId: string): Outcome<string, string> =>
      ask(async () => (await getFields(entryId)).bodyContent.content[0].content[0].value, asText),
    // The configuration holds one entry id for a SIM type, so a new type needs its id there before
    // this call can find a page.
    getSIMPage: (simType: SIMTypeEnum) =>
      ask(() => getPage(ids.simInfoPage[simType]).then(SIMPage.Construct), ErrorGetSIMPage),
    getFAQPage: () => ask(() => getPage(ids.FAQPageId).then(FAQPage.Construct), ErrorGetFAQPage),
    getReferAFriendPage: () =>
      ask(() => getPage(ids.referAFriendPageId).then(ReferAFriendPage.Construct), ErrorGetReferAFriendPage),
    getPreviousProviderPage: () =>
      ask(() => getPage(ids.previousProviderPageId).then(PreviousProviderPage.Construct), ErrorPreviousProviderPage),
    // Builds no model, like the two planting calls below: the fields go out as delivered, with
    // links resolved to the depth set in `getPage`.
    getDonateDataContent: (): Outcome<{ title: string; content: RichText }> =>
      ask(() => getPageFields(ids.donateDataContentId), ErrorDefaults),
    getPlantingProgram: (): Outcome<{ bodyContent: RichText }> =>
      ask(() => getPageFields(ids.plantingProgramId), ErrorDefaults),
    getPlantingLocations: (): Outcome<{ bodyContent: RichText }> =>
      ask(() => getPageFields(ids.plantingLocationsId), ErrorDefaults),
  };
}
