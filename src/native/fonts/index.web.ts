import type { FontLoader } from './types';

/** A face that takes longer is drawn when it arrives. */
const TIMEOUT = 5000;

export const loadFonts: FontLoader['loadFonts'] = async (faces) => {
  const loading = Object.entries(faces).map(([name, address]) => {
    const face = new FontFace(name, `url(${address})`);
    document.fonts.add(face);
    return face.load();
  });
  await Promise.race([Promise.all(loading), new Promise((resolve) => setTimeout(resolve, TIMEOUT))]);
};
