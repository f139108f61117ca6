/*
 * Looks at the live picture on a timer with the browser's own `BarcodeDetector`, and hands on the
 * first code of each look. A code that stays in view is handed on again and again.
 */
import { type RefObject, useEffect } from 'react';

type Detector = { detect(picture: HTMLVideoElement): Promise<{ rawValue: string }[]> };
type Browser = { BarcodeDetector?: new (options: { formats: string[] }) => Detector };

const formats = ['code_128', 'code_39', 'itf'];
const LOOK_EVERY = 300;

/** Reads barcodes from a live picture, in the browsers that can. */
export function useBarcodes(video: RefObject<HTMLVideoElement | null>, onBarcode?: (text: string) => void) {
  // A new `onBarcode` starts the timer afresh, so callers should keep the same function between
  // renders.
  useEffect(() => {
    const { BarcodeDetector } = globalThis as Browser;
    if (!onBarcode || !BarcodeDetector) return;
    const detector = new BarcodeDetector({ formats });
    let isOpen = true;
    const timer = setInterval(async () => {
      if (!video.current?.videoWidth) return;
      // A look that fails counts as one that found nothing.
      const [found] = await detector.detect(video.current).catch(() => []);
      // The component may have gone while the detector was working.
      if (found && isOpen) onBarcode(found.rawValue);
    }, LOOK_EVERY);
    return () => {
      isOpen = false;
      clearInterval(timer);
    };
  }, [video, onBarcode]);
}
