import { play, report } from '../reports/index.web';
import type { Share } from './types';

/** The browser preview plays the sheet: what was shared stands in the sandbox's list. */
async function shareText(text: string) {
  report('phone', 'share', text);
  return play('share', true, 200).catch(() => false);
}

const share = { shareText, shareFile: shareText } satisfies Share;

export const { shareFile } = share;
export { shareText };
