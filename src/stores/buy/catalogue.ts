import { AppConfig } from '../../base/AppConfig';
import { currentClient } from '../../client/currentClient';
import { productsDataProvider } from '../../client/dataProviders/productsDataProvider';
import { detectIsEsimSupported } from '../../client/esim';
import { type DeliveryProduct, type Product, ProductGrouper } from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import { untilAppReset } from '../untilAppReset';
import type { RetailPromo, RetailPromoText } from './derive';

export const noCatalogue = {
  /** Add-ons and boosters of the catalogue. */
  products: [] as Product[],
  deliveryProducts: [] as DeliveryProduct[],
  /** Whether the customer picked the SIM type; then no default replaces it. */
  hasChosenSIMType: false,
};
/** Kept when the customer signs out. */
export const lasting = {
  /** Null until the phone has answered; asked once a run. */
  isEsimSupported: null as boolean | null,
  retailPromoText: { retailPromo20gb: null, retailPromo50gb: null, retailPromoUnlimited: null } as RetailPromoText,
  /** The promotions of today: one for each plan's code, and one for all. */
  planPromos: {} as Partial<Record<string, string>>,
};
type Held = typeof noCatalogue & typeof lasting;

/** Texts of a promotion: the first words of its rich text, and the label of its button. */
function retailPromoOf(fields: any): RetailPromo {
  const detail = fields?.copy?.content?.[0]?.content?.find(({ nodeType }: any) => nodeType === 'text')?.value;
  return { detail, message: fields?.ctaButtonLabel };
}

/** What is on sale, as part of the buy store. */
export const createCatalogue = (set: (part: Partial<Held>) => void, get: () => Held) => ({
  /** Loads what is on sale. Null, with nothing changed, when that can't be had. */
  async loadCatalogue() {
    const isSame = untilAppReset.begin();
    errorReporter.breadcrumb({ category: 'hydrate', message: 'User is hydrating BuyContext', level: 'info' });
    const [result, isEsimSupported] = await Promise.all([
      productsDataProvider.getProducts('BUY'),
      get().isEsimSupported ?? detectIsEsimSupported().catch(() => false),
    ]);
    const catalogue = result.isOk() ? result.getSuccess() : [];
    if (!catalogue.length || !isSame()) return null;
    const { planProducts, addonProducts, boosterProducts, deliveryProducts } = ProductGrouper.GroupByType(catalogue);
    const products = [...addonProducts, ...boosterProducts];
    set({ isEsimSupported, deliveryProducts, products, hasChosenSIMType: false });
    return { planProducts, deliveryProducts };
  },

  /** What can't be read is left out, since the promotion may have ended. */
  async loadPlanPromos() {
    const { promoUnlimited, promo50gb, promo20gb, promoGlobal } = AppConfig.contentful;
    const entries = { TARVELa: promoUnlimited, TARVELe: promo50gb, TARVELd: promo20gb, all: promoGlobal };
    const load = async ([name, id]: [string, string]) => [name, (await currentClient().getPromoText(id)).getSuccess()];
    set({ planPromos: Object.fromEntries(await Promise.all(Object.entries(entries).map(load))) });
  },

  async loadRetailPromos() {
    const { promoRetail20gb, promoRetail50gb, promoRetailUnlimited } = AppConfig.contentful;
    const entries = {
      retailPromo20gb: promoRetail20gb,
      retailPromo50gb: promoRetail50gb,
      retailPromoUnlimited: promoRetailUnlimited,
    };
    for (const [name, id] of Object.entries(entries)) {
      const result = await currentClient().getRetailPromo(id);
      const promo = result.isOk() ? retailPromoOf(result.getSuccess()) : null;
      set({ retailPromoText: { ...get().retailPromoText, [name]: promo } });
    }
  },
});
