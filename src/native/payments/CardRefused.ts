/** The gateway's verdict on a card. Every other failure says nothing about it. */
export class CardRefused extends Error {
  constructor() {
    super('The card was not accepted');
    this.name = 'CardRefused';
  }
}
