import type { Files } from './types';

export const download: Files['download'] = async (url, headers, fileName) => {
  const reply = await fetch(url, { headers });
  if (!reply.ok) throw new Error(`The file could not be fetched (${reply.status})`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = fileName;
  link.click();
  return link.href;
};
