import { HttpError, send } from '../http';
import { CardRefused } from './CardRefused';
import type { Card } from './types';

export type Gateway = { clientApiUrl: string; authorizationFingerprint: string; environment?: string };

const REFUSED = 422;

const isGatewayHost = (url: string) => /^https:\/\/([a-z0-9-]+\.)*braintree(gateway|-api)\.com(:\d+)?\//.test(url);

/** The client token names the gateway's address and carries the permission to use it. */
export function readClientToken(clientToken: string, isTestBuild: boolean): Gateway {
  const gateway: Gateway = JSON.parse(atob(clientToken));
  if (!isTestBuild && !isGatewayHost(gateway.clientApiUrl)) throw new Error('The payment gateway is not the known one');
  return gateway;
}

/** Gives the card to the gateway, which answers with a text that can be charged once. */
export async function requestCardNonce(gateway: Gateway, card: Card) {
  // An edited expiry may have lost its slash.
  const [, expirationMonth, expirationYear] = card.expirationDate.match(/^(\d\d?)\D*(\d\d)$/) ?? [];
  const url = `${gateway.clientApiUrl.replace(/\/$/, '')}/v1/payment_methods/credit_cards`;
  try {
    const { data } = await send({
      url,
      method: 'POST',
      data: {
        authorizationFingerprint: gateway.authorizationFingerprint,
        creditCard: {
          number: card.number.replace(/\D/g, ''),
          cvv: card.cvv,
          expirationMonth,
          expirationYear: `20${expirationYear}`,
          cardholderName: card.cardholderName,
          options: { validate: false }, // else the gateway checks and stores the card before it is paid with
        },
      },
    });
    return data.creditCards[0].nonce as string;
  } catch (error) {
    // Only the message goes further: a refusal may repeat what the gateway was sent.
    const isRefused = error instanceof HttpError && error.response?.status === REFUSED;
    throw isRefused ? new CardRefused() : new Error(`Payment gateway: ${(error as Error).message}`);
  }
}
