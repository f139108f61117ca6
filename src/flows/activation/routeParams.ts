/** What the last page of the porting details sends along with its proof. */
type Port = { msisdn: string; planType: 'PREPAID' | 'POSTPAID' };

declare module '../../base/routeParams' {
  interface OwnRouteParams {
    ActivateNumberPage: undefined;
    /** `msisdn`: the number that was checked. */
    ActivatePreviousProviderPage: { msisdn: string };
    ActivatePlanTypePage: { msisdn: string };
    ActivateAccountDOBPage: Port;
    ActivateAccountIDPage: Port;
    ReviewProviderInfoPlanTypePage: { msisdn: string };
    ReviewProviderInfoDOBPage: Port;
    ReviewProviderInfoAccountIDPage: Port;
    /** `forceSetup`: the customer has seen the confirmation code. */
    ESIMProcessingPage: { forceSetup?: boolean } | undefined;
    ESIMNotCompatiblePage: { subtitle_key: 'setup' | 'physical_esim' | 'esim_esim' };
    /** Both actions run after the page has closed itself. Without the second there is no way on. */
    WifiAlertPage: { key: 'setup' | 'activation'; onPrimaryAction?(): void; onSecondaryAction?(): void };
    SIMSwitchPage: { simCardNumber?: string };
  }
}

export {};
