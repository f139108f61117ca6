import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BrowserCamera } from '../camera/BrowserCamera';
import { requestPermission } from '../permissions';
import { findCardNumber } from './findCardNumber';
import type { CardScannerProps } from './types';

export const isCardScannerSupported = true;

/** Browsers can't read a card from the picture: its number is typed, with whatever else is on the card. */
export function CardScanner({ style, onNumber, onError }: CardScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isAllowed, setAllowed] = useState(false);

  const ask = useEffectEvent(() =>
    requestPermission('camera').then((status) => {
      if (status === 'granted') setAllowed(true);
      else onError(new Error('The camera is not allowed'));
    }, onError),
  );
  useEffect(() => void ask(), []);

  function read(text: string) {
    const number = findCardNumber([text]);
    if (number) onNumber(number);
  }
  if (!isAllowed) return null;
  const field = { testID: 'card-scanner-number', placeholder: 'Type its number, then press Enter', onSubmit: read };
  return <BrowserCamera video={video} style={style} field={field} />;
}
