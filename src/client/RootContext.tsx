import { useEffect } from 'react';
import { makeStore } from '../base/makeStore';
import * as network from '../native/network';

/** Addresses of the content service's pictures, by reference. They hold for the whole run. */
const imageURLs = new Map<string, string>();
const imageURLCache = {
  existsInCache: (reference: string) => Boolean(imageURLs.get(reference)),
  getFromCache: (reference: string) => imageURLs.get(reference) || null,
  addToCache: (reference: string, url: string) => void imageURLs.set(reference, url),
};
export type ImageURLCache = typeof imageURLCache;

const HIDE_DELAY = 300;
let hiding: ReturnType<typeof setTimeout> | undefined;

let stopListening: (() => void) | undefined;

const store = makeStore({
  name: 'RootContext',
  property: 'rootContext',
  initial: {
    isConnected: true,
    /** Null while the phone can't tell. */
    isInternetReachable: true as boolean | null,
    imageURLCache,
    /** Hides all pages. Nothing sets it today. */
    isAppHidden: false,
  },
  operations: (set) => {
    const setHideApp = (isAppHidden: boolean) => {
      clearTimeout(hiding);
      set({ isAppHidden });
    };
    return {
      setHideApp,
      debouncedHideApp() {
        clearTimeout(hiding);
        hiding = setTimeout(() => setHideApp(true), HIDE_DELAY);
      },
      /** When off, the app always counts as connected: an eSIM download interrupts the connection. */
      setNetworkListenerEnabled(isEnabled: boolean) {
        stopListening?.();
        stopListening = network.listen(({ isConnected, isInternetReachable }) =>
          // Not known yet counts as connected: the first request will tell.
          set(
            isEnabled
              ? { isConnected: isConnected !== false, isInternetReachable }
              : { isConnected: true, isInternetReachable: true },
          ),
        );
      },
    };
  },
  useLife() {
    useEffect(() => {
      RootContext.getState().setNetworkListenerEnabled(true);
      return () => stopListening?.();
    }, []);
  },
});

/** What the whole app shares and no reset clears: the connection and the addresses of pictures. */
export const RootContext = store.context;
export const RootContextProvider = store.Provider;
export const withRootContextProvider = store.withProvider;
export const useRootContext = store.useValue;
