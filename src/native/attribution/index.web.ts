import { onAppStateChange } from '../appState/index.web';
import { report } from '../reports/index.web';
import { readLink } from './readLink';
import type { AppOpen, Attribution } from './types';

const { location } = globalThis;
const listeners = new Set<(open: AppOpen) => void>();

function tell(open: AppOpen) {
  for (const listener of listeners) listener(open);
}

const attribution = {
  onAppOpen(listener) {
    listeners.add(listener);
    const start = setTimeout(() => listener(location ? readLink(location.href) : {}), 0);
    return () => {
      clearTimeout(start);
      listeners.delete(listener);
    };
  },
  createContent: async (_identifier, content = {}) => ({
    logStandardEvent: async (event) => report('attribution', event, content),
    logEvent: async (name) => report('attribution', name, content),
    createShortLink: async (_link, parameters) =>
      `${location?.origin ?? ''}${location?.pathname ?? '/'}?${new URLSearchParams(parameters)}`,
    release() {},
  }),
  setIdentity: (id) => report('attribution', 'identity', id),
  openURL: (url) => tell(readLink(url)),
} satisfies Attribution;

export const { onAppOpen, createContent, setIdentity, openURL } = attribution;

// Coming back to the app is an open, too, only without a link.
onAppStateChange((state) => {
  if (state === 'active') tell({});
});

// Links of the sandbox's outbox reach a preview that is already open without loading it anew.
globalThis.addEventListener?.('message', ({ data, origin }: MessageEvent) => {
  if (origin === location?.origin && typeof data?.openLink === 'string') openURL(data.openLink);
});
