import { useEffect, useState } from 'react';
import { getImageSize } from '../../native/imageSize';

/** How high the picture at an address is when it is drawn so wide. What is known before stays until the answer is there. */
export function usePictureHeight(url: string | null | undefined, width: number, initialHeight: number) {
  const [height, setHeight] = useState(initialHeight);
  useEffect(() => {
    if (!url) return;
    let isShown = true;
    getImageSize(url).then(
      (size) => {
        if (isShown && size.width > 0) setHeight((width * size.height) / size.width);
      },
      () => {}, // the space stays as it is
    );
    return () => {
      isShown = false;
    };
  }, [url, width]);
  return height;
}
