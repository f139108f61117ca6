/*
 * Loads the picture into an element that is never shown and reads its size from there.
 */
import type { ImageSizes } from './types';

export const getImageSize: ImageSizes['getImageSize'] = (url) =>
  new Promise((resolve, reject) => {
    const image = new globalThis.Image();
    image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight });
    // The browser passes an event here, not an error, so one is made for the caller.
    image.onerror = () => reject(new Error('The picture could not be loaded'));
    image.src = url;
  });
