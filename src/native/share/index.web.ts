/*
 * Asks in a sheet with two buttons, and reports and plays the share only after the first one; any
 * other answer ends it quietly.
 */
import { play, report } from '../reports/index.web';
import { showSheet } from '../reports/showSheet';
import type { Share } from './types';

export const shareText: Share['shareText'] = async (text, title = 'Share') => {
  const buttons = ['Share', 'Cancel'];
  if ((await showSheet({ title, text, buttons })) !== buttons[0]) return;
  report('phone', 'share', text);
  // A failing `play` is swallowed, so it can't make the share fail.
  await play('share', null, 0).catch(() => {});
};
