/*
 * Clicks a link that is never added to the page; its download attribute names the saved file.
 */
import type { Files } from './types';

export const savePdf: Files['savePdf'] = async ({ path, fileName }) =>
  Object.assign(document.createElement('a'), { href: path, download: fileName }).click();
