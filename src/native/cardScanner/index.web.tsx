import type { CardScannerProps } from './types';

export const isCardScannerSupported = false;

export const CardScanner = (_: CardScannerProps) => null;
