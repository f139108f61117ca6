export enum EsimSetupResultStatus {
  Unknown = 0,
  Fail = 1,
  Success = 2,
}

/** How the phone installs an eSIM: from the activation code, or through the carrier's own screens. */
export enum EsimRoutes {
  USE_LPA = 'USE_LPA',
  USE_CARRIERUI = 'USE_CARRIERUI',
}

export type EsimInstall = {
  /** The server that holds the profile. */
  host: string;
  matchingId: string;
  confirmationCode?: string | null;
  LPARoute?: EsimRoutes;
};

export type Esim = {
  isEsimSupported(): Promise<boolean>;
  /** Downloads and installs a profile; takes as long as the phone needs. */
  setupEsim(install: EsimInstall): Promise<EsimSetupResultStatus>;
  /** Android: whether the operator lets this app install profiles. */
  isCarrierApp(): Promise<boolean>;
};
