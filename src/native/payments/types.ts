export type Card = {
  number: string;
  cvv: string;
  /** "MM/YY" */
  expirationDate: string;
  cardholderName: string;
};

export type DeviceDataOptions = { environment: string; dataCollector: string; merchantId: string };

/** The payment gateway. Card numbers go to it and to nobody else; the app keeps one-time texts. */
export type Payments = {
  /** Prepares the gateway with the back end's client token. Test builds may talk to another host than the gateway's own. */
  setup(clientToken: string, isTestBuild?: boolean): Promise<void>;
  getCardNonce(card: Card): Promise<string>;
  /** What the gateway's fraud screening wants to know of the phone. */
  getDeviceData(options: DeviceDataOptions): Promise<string>;
  /** Opens PayPal's sheet. Rejects with `PaymentCancelled` when the customer closes it. */
  showPayPal(): Promise<{ nonce: string; email: string }>;
};
