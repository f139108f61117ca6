import { expirationDate, number as validateNumber } from 'card-validator';

type Brands = { validTypes?: string[]; invalidTypes?: string[] };

/** The local rules for a card's number and expiry. Brands are named as the card validator names them, such as "visa". */
export class CreditCardValidator {
  private readonly validTypes: string[];
  private readonly invalidTypes: string[];

  constructor({ validTypes = [], invalidTypes = [] }: Brands = {}) {
    this.validTypes = validTypes;
    this.invalidTypes = invalidTypes;
  }

  /** The input mask, with the brand's blanks. A number that can't become valid doesn't grow any more. */
  getMask(number: string) {
    const { card, isPotentiallyValid } = validateNumber(number);
    if (!card) return isPotentiallyValid ? null : '%d'.repeat(number.length);
    const [shortest] = card.lengths.map(String).sort();
    return Array.from({ length: Number(shortest) }, (_, i) => (card.gaps.includes(i) ? ' %d' : '%d')).join('');
  }

  getCard(number: string) {
    return validateNumber(number).card;
  }

  getType(number: string) {
    const { card, isPotentiallyValid } = validateNumber(number);
    return card && isPotentiallyValid ? card.type : 'invalid';
  }

  validExpiry(expiry: string) {
    return expirationDate(expiry).isValid;
  }

  isValid(number: string) {
    const { isPotentiallyValid, isValid } = validateNumber(number);
    const type = this.getType(number);
    const isAccepted = this.validTypes.length ? this.validTypes.includes(type) : !this.invalidTypes.includes(type);
    return isAccepted && isPotentiallyValid && isValid;
  }
}
