import { useRef } from 'react';
import { BrowserCamera } from '../camera/BrowserCamera';
import { findCardNumber } from './findCardNumber';
import type { CardScannerProps } from './types';

export const isCardScannerSupported = true;

/** Browsers can't read a card from the picture: its number is typed, with whatever else is on the card. */
export function CardScanner({ style, onNumber }: CardScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  function read(text: string) {
    const number = findCardNumber([text]);
    if (number) onNumber(number);
  }
  const field = { testID: 'card-scanner-number', placeholder: 'Type its number, then press Enter', onSubmit: read };
  return <BrowserCamera video={video} style={style} field={field} />;
}
