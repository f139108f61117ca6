import { report } from '../reports/index.web';
import { showSheet } from '../reports/showSheet';
import type { Links } from './types';

/** Resolves at once: the phone's own pages are no part of the app, which goes on behind them. */
async function showOnPhone(title: string, call: string) {
  report('phone', call);
  void showSheet({ title, text: 'On a phone, the app’s page opens there.', buttons: ['Close'] });
}

const links: Links = {
  canOpen: async (address) => URL.canParse(address),
  async open(address) {
    report('phone', 'open', address);
    globalThis.open?.(address, '_blank', 'noopener');
  },
  openStorePage: () => showOnPhone('App store', 'open store page'),
  openSettings: () => showOnPhone('Settings', 'open settings'),
};

export const { canOpen, open, openStorePage, openSettings } = links;
