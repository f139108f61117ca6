import type { Files } from './types';

export const savePdf: Files['savePdf'] = async ({ path, fileName }) => {
  if (!path) throw new Error('The document is not loaded yet');
  Object.assign(document.createElement('a'), { href: path, download: fileName }).click();
};
