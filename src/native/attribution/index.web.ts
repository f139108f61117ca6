import { report } from '../reports/index.web';
import type { AppOpen, Attribution } from './types';

const { location } = globalThis;
const listeners = new Set<(open: AppOpen) => void>();

/** In the browser the page's own address plays the link: its query holds the parameters. */
function readOpen(address: string): AppOpen {
  const { searchParams } = new URL(address, location?.href);
  const params = Object.fromEntries(searchParams);
  const isLink = 'tarvel_app_screen_name' in params;
  return { error: null, uri: address, params: { ...params, '+clicked_branch_link': isLink } };
}

const attribution = {
  onAppOpen(listener) {
    listeners.add(listener);
    const start = setTimeout(() => listener(location ? readOpen(location.href) : { params: {} }), 0);
    return () => {
      clearTimeout(start);
      listeners.delete(listener);
    };
  },
  async createContent(_identifier, content = {}) {
    return {
      logStandardEvent: async (event) => report('attribution', event, content),
      logEvent: async (name) => report('attribution', name, content),
      async createShortLink(_link, parameters) {
        const query = new URLSearchParams(parameters);
        return `${location?.origin ?? ''}${location?.pathname ?? '/'}?${query}`;
      },
      release: () => {},
    };
  },
  setIdentity: (id) => report('attribution', 'identity', id),
  openURL(url) {
    for (const listener of listeners) listener(readOpen(url));
  },
} satisfies Attribution;

export const { onAppOpen, createContent, setIdentity, openURL } = attribution;

// Links of the sandbox's outbox reach a preview that is already open without loading it anew.
globalThis.addEventListener?.('message', ({ data, origin }: MessageEvent) => {
  if (origin === location?.origin && typeof data?.openLink === 'string') openURL(data.openLink);
});
