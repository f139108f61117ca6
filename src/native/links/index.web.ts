import { report } from '../reports/index.web';
import type { Links } from './types';

const links = {
  canOpen: async (address) => URL.canParse(address),
  async open(address) {
    report('phone', 'open', address);
    globalThis.open?.(address, '_blank', 'noopener');
  },
  openSettings: async () => report('phone', 'open settings'),
} satisfies Links;

export const { canOpen, open, openSettings } = links;
