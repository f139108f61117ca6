/*
 * Fetches product lists through the current client and adds the address of each product's picture,
 * which the content service knows under a reference. Addresses found are kept in a cache shared by
 * all lists, whereas the knowledge that the service is down lasts for one list. A missing picture
 * never fails a list.
 */
import { PromiseAllSequential } from '../../models/formatters/PromiseAllSequential';
import { Product, type Result, Success } from '../../models/SDKModels';
import type { ProductId, ProductsEvent } from '../adapters/products';
import { CONTENT_TIMEOUT } from '../createContentClient';
import { currentClient } from '../currentClient';
import { RootContext } from '../RootContext';

type ProductRecord = Product['responseData'];

/** Finds the addresses of pictures, and stops asking once the content service has let a request time out. */
function makePictureFinder() {
  // Each list gets a finder of its own, so the next load tries a service again that was down
  // during this one.
  const { existsInCache, getFromCache, addToCache } = RootContext.getState().imageURLCache;
  let isServiceDown = false;
  return async (reference: string) => {
    if (existsInCache(reference) || isServiceDown) return getFromCache(reference);
    const start = performance.now();
    const asset = await currentClient().getAsset(reference);
    // Only successes are cached; a failed reference is asked for again with the next list.
    if (asset.isOk()) addToCache(reference, asset.getSuccess().url);
    else isServiceDown = performance.now() - start >= CONTENT_TIMEOUT;
    return getFromCache(reference);
  };
}

/** Fills in where each product's picture lies, one after the other: products share pictures. */
async function withPictures(result: Result<Product[]>) {
  if (!result.isOk()) return result;
  const findPicture = makePictureFinder();
  const withPicture = async ({ responseData: record }: Product): Promise<ProductRecord> => {
    const { appUserData } = record;
    const imageURL = appUserData?.imageRef && (await findPicture(appUserData.imageRef));
    // Copies the record and its user data, so the product that came in stays unchanged.
    return imageURL ? { ...record, appUserData: { ...appUserData, imageURL } } : record;
  };
  // Running these in parallel would defeat both the cache and the stop, since every request would
  // leave before the first had ended.
  return Success(Product.ConstructList(await PromiseAllSequential(withPicture, result.getSuccess())));
}

/** Product lists with their pictures, for all stores and pages. */
export const productsDataProvider = {
  getProducts: async (event: ProductsEvent = 'BUY') => withPictures(await currentClient().getProducts(event)),
  getRechargeProducts: async () => withPictures(await currentClient().getRechargeProducts()),
  getServiceProducts: async () => withPictures(await currentClient().getServiceProducts()),
  getDataDetails: (event: ProductsEvent = 'BUY') => currentClient().getDataDetails(event),
  getPlanUpgradeTotal: (products: ProductId = '', event: ProductsEvent = 'RECHARGE') =>
    currentClient().getPlanUpgradeTotal(products, event),
};

export const useProductsDataProvider = () => productsDataProvider;
