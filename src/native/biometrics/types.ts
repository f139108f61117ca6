export type Sensor = {
  available: boolean;
  biometryType?: 'TouchID' | 'FaceID' | 'Biometrics';
  /** Why there is none. */
  message?: string;
};

export type Biometrics = {
  getSensor(): Promise<Sensor>;
  /** Resolves whether the customer was recognised; false when the prompt was closed. */
  prompt(message: string, cancelLabel: string): Promise<boolean>;
};
