/** The customer closed the sheet; that is no failure. */
export class PaymentCancelled extends Error {
  constructor() {
    super('The payment was cancelled');
    this.name = 'PaymentCancelled';
  }
}
