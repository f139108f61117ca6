import { number as validateNumber } from 'card-validator';
import { Hono } from 'hono';
import type { World } from '../world/World';

/** Cards that are valid but can't be charged, by their last digits. */
const REFUSED = '0341';

/** The payment gateway: takes a card and gives back a text that can be charged once. */
export function gateway(world: World) {
  const app = new Hono();
  app.post('/v1/payment_methods/credit_cards', async (c) => {
    const { creditCard } = await c.req.json();
    const { isValid, card } = validateNumber(creditCard.number);
    if (!isValid) return c.json({ error: { message: 'Credit card is invalid' } }, 422);
    const nonce = `card-${world.nextId()}`;
    world.nonces.set(nonce, {
      mask: `${creditCard.number.slice(0, 6)}******${creditCard.number.slice(-4)}`,
      name: creditCard.cardholderName,
      expiry: `${creditCard.expirationMonth}/${creditCard.expirationYear.slice(-2)}`,
      cc_type: card?.niceType ?? '',
      payment_type: 'CREDIT_CARD',
      paymentType: 'CREDIT_CARD',
      isRefused: creditCard.number.endsWith(REFUSED),
    });
    return c.json({ creditCards: [{ nonce }] }, 202);
  });
  return app;
}
