import { requireOptionalNativeModule } from 'expo';
import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePictures } from '../camera/usePictures';
import { deletePicture } from '../deletePicture';
import { requestPermission } from '../permissions';
import { findCardNumber } from './findCardNumber';
import type { CardScannerProps } from './types';

const LOOK_EVERY = 500;
const reader = requireOptionalNativeModule<{ readText(uri: string): Promise<string[]> }>('CardText');

export const isCardScannerSupported = reader !== null;

const readPicture = (uri: string) => reader!.readText(uri).finally(() => deletePicture(uri));

/** Looks at the card twice a second, until it can read a valid number. Asks for the camera first. */
export function CardScanner({ style, onNumber, onError }: CardScannerProps) {
  const { camera, takePicture } = usePictures();
  const [isAllowed, setAllowed] = useState(false);

  const ask = useEffectEvent(() =>
    requestPermission('camera').then((status) => {
      if (status === 'granted') setAllowed(true);
      else onError(new Error('The camera is not allowed'));
    }, onError),
  );
  useEffect(() => void ask(), []);

  const take = useEffectEvent(onNumber);
  const read = useEffectEvent(async () => readPicture(await takePicture({ quality: 0.5, shutterSound: false })));
  useEffect(() => {
    if (!isAllowed) return;
    let isOpen = true;
    let timer = setTimeout(look, LOOK_EVERY);
    async function look() {
      // A picture that fails, such as the first ones of a camera that still opens, is followed by the next.
      const lines = await read().catch(() => []);
      if (!isOpen) return;
      const number = findCardNumber(lines);
      if (number) take(number);
      else timer = setTimeout(look, LOOK_EVERY);
    }
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [isAllowed]);

  if (!isAllowed) return null;
  return (
    <CameraView
      {...camera}
      style={style}
      facing="back"
      animateShutter={false} // Android else flashes white with every look
      onMountError={({ message }) => onError(new Error(message))}
    />
  );
}
