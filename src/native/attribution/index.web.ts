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
    // The open that started the app. What it leads to asks for data, which can come while the first page is painted.
    queueMicrotask(() => listeners.has(listener) && listener(location ? readLink(location.href) : {}));
    return () => void listeners.delete(listener);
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
