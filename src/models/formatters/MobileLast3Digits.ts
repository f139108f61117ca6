import { removeSpaces } from './removeSpaces';

/** The last three digits of a mobile number. */
export function MobileLast3Digits<Text extends string | null | undefined>(mobileNumber: Text) {
  return removeSpaces(mobileNumber)?.slice(-3) ?? mobileNumber;
}
