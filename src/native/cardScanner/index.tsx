import { requireOptionalNativeModule } from 'expo';
import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { usePictures } from '../camera/usePictures';
import { deletePicture } from '../deletePicture';
import { findCardNumber } from './findCardNumber';
import type { CardScannerProps } from './types';

const LOOK_EVERY = 500;
/** So many failures in a row aren't those of a camera that still opens: a phone without Google's services reads nothing. */
const MOST_FAILURES = 10;
const reader = requireOptionalNativeModule<{ readText(uri: string): Promise<string[]> }>('CardText');

export const isCardScannerSupported = reader !== null;

const readPicture = ({ uri }: { uri: string }) => reader!.readText(uri).finally(() => deletePicture(uri));

/** Looks at the card twice a second, until it can read a valid number. */
export function CardScanner({ style, onNumber, onError }: CardScannerProps) {
  const { camera, takePicture } = usePictures();
  const take = useEffectEvent(onNumber);
  const giveUp = useEffectEvent(onError);
  const read = useEffectEvent(async () => readPicture(await takePicture({ quality: 0.5, shutterSound: false })));
  useEffect(() => {
    let isOpen = true;
    let timer = setTimeout(look, LOOK_EVERY);
    let failures = 0;
    async function look() {
      try {
        const number = findCardNumber(await read());
        failures = 0;
        if (number && isOpen) return take(number);
      } catch (error) {
        failures += 1;
        if (failures === MOST_FAILURES && isOpen) return giveUp(error as Error);
      }
      if (isOpen) timer = setTimeout(look, LOOK_EVERY);
    }
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);

  return (
    <CameraView
      {...camera}
      style={style}
      facing="back"
      pictureSize="1920x1080" // the largest takes seconds for each look
      animateShutter={false} // Android else flashes white with every look
      onMountError={({ message }) => onError(new Error(message))}
    />
  );
}
