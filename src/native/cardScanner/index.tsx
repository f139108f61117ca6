import { requireOptionalNativeModule } from 'expo';
import { CameraView } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { findCardNumber } from './findCardNumber';
import type { CardScannerProps } from './types';

const LOOK_EVERY = 500;
const reader = requireOptionalNativeModule<{ readText(uri: string): Promise<string[]> }>('CardText');

export const isCardScannerSupported = reader !== null;

/** Looks at the card twice a second, until it can read a valid number. */
export function CardScanner({ style, onNumber }: CardScannerProps) {
  const camera = useRef<CameraView>(null);
  useEffect(() => {
    let isOpen = true;
    async function look() {
      const picture = await camera.current?.takePictureAsync({ quality: 0.5, shutterSound: false }).catch(() => null);
      const lines = picture && reader ? await reader.readText(picture.uri).catch(() => []) : [];
      if (!isOpen) return;
      const number = findCardNumber(lines);
      if (number) onNumber(number);
      else setTimeout(look, LOOK_EVERY);
    }
    const start = setTimeout(look, LOOK_EVERY);
    return () => {
      isOpen = false;
      clearTimeout(start);
    };
  }, []);
  return <CameraView ref={camera} style={style} facing="back" />;
}
