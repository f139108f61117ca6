/*
 * Passes the app's attribution calls to Branch and turns its answers into the shapes of
 * `Attribution`. Events and short links belong to a content object, so `createContent` comes first
 * and that object's `release` last.
 */
import branch, { BranchEvent } from 'react-native-branch';
import type { Attribution, StandardEvent } from './types';

/**
 * Typed as a full `Record`, so a new `StandardEvent` without its Branch name here doesn't compile.
 */
const standardEvents: Record<StandardEvent, string> = {
  'view item': BranchEvent.ViewItem,
  'initiate purchase': BranchEvent.InitiatePurchase,
  'add payment info': BranchEvent.AddPaymentInfo,
  purchase: BranchEvent.Purchase,
};

const attribution = {
  // iPhones can report an opening without parameters.
  onAppOpen: (listener) => branch.subscribe(({ error, params, uri }) => listener({ error, params: params ?? {}, uri })),
  async createContent(identifier, content = {}) {
    const object = await branch.createBranchUniversalObject(identifier, content as object);
    return {
      // `void` drops Branch's answer, but a failure still rejects the promise.
      logStandardEvent: async (event) => void (await new BranchEvent(standardEvents[event], object).logEvent()),
      logEvent: async (name) => void (await new BranchEvent(name, object).logEvent()),
      createShortLink: async (link, parameters) => (await object.generateShortUrl(link, parameters)).url,
      release: () => object.release(),
    };
  },
  setIdentity: (id) => branch.setIdentity(id),
  openURL: (url) => branch.openURL(url, { newActivity: true }),
} satisfies Attribution;

export const { onAppOpen, createContent, setIdentity, openURL } = attribution;
