import type { SimCardPageCallbacks } from '../../../stores/service/ServiceContext';

/** What is done with a SIM number. The page that took it stays until this moves on, and shows what it is told to. */
export type SimCardSubmitCallback = (simNumber: string, page: SimCardPageCallbacks) => unknown;

type SimCardParams = {
  onSubmit?: SimCardSubmitCallback;
  /** A SIM from a shop, before there is an account. */
  retail?: boolean;
};
type SimCardScanParams = SimCardParams & {
  /** Keeps the number page in the buy flow. */
  from?: 'BuyFlow' | null;
};
type SimCardInputParams = SimCardParams & {
  /** What the camera has read. */
  barcode?: string;
};

declare module '../../../base/routeParams' {
  interface OwnRouteParams {
    SimCardScanPage: SimCardScanParams | undefined;
    SimCardInputPage: SimCardInputParams | undefined;
    BuySimCardScanPage: SimCardScanParams | undefined;
    BuySimCardInputPage: SimCardInputParams | undefined;
  }
}
