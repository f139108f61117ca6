import { report } from '../reports/index.web';
import type { Links } from './types';

const links: Links = {
  canOpen: async (address) => URL.canParse(address),
  async open(address) {
    report('phone', 'open', address);
    globalThis.open?.(address, '_blank', 'noopener');
  },
  openStorePage: async () => report('phone', 'open store page'),
  openSettings: async () => report('phone', 'open settings'),
};

export const { canOpen, open, openStorePage, openSettings } = links;
