export type Sensor = {
  /** There is a sensor, and the customer has set it up. */
  available: boolean;
  biometryType?: 'TouchID' | 'FaceID' | 'Biometrics';
  /** The customer has refused the sensor to this app; only the phone's settings can change that. */
  isRefused?: boolean;
};

export type Biometrics = {
  getSensor(): Promise<Sensor>;
  /** Resolves whether the customer was recognised; null when the phone closed the prompt, such as for a call. */
  prompt(message: string, cancelLabel: string): Promise<boolean | null>;
};
