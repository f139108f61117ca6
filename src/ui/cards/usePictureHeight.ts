import { useEffect, useState } from 'react';
import { getImageSize } from '../../native/imageSize';

/** Height by width of each picture measured so far: iPhones load it anew to measure it, and pages would move meanwhile. */
const proportions = new Map<string, number>();

/** How high the picture at an address is when it is drawn so wide. What is known before stays until the answer is there. */
export function usePictureHeight(url: string | null | undefined, width: number, initialHeight: number) {
  const known = proportions.get(url ?? '');
  const [height, setHeight] = useState(known ? width * known : initialHeight);
  useEffect(() => {
    if (!url) return;
    let isShown = true;
    getImageSize(url).then(
      (size) => {
        if (!size.width) return;
        const proportion = size.height / size.width;
        proportions.set(url, proportion);
        if (isShown) setHeight(width * proportion);
      },
      () => {}, // the space stays as it is
    );
    return () => {
      isShown = false;
    };
  }, [url, width]);
  return height;
}
