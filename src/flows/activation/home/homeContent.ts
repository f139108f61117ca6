/*
 * Chooses the card and the tracker of the home from the dashboard state of an activation.
 * `homeContent` first settles which state counts, since a kept number that has arrived can
 * override the one in the model. It then looks up the card in one table and asks the other whether
 * this SIM type has a tracker in that state.
 */
import { OrderTypeEnum, SIMTypeEnum } from '../../../base/AppEnums';
import type { ActivateState } from '../../../models/SDKModels';
import type { ActivateDashboardState } from '../../../models/states/ActivateDashboardStateEnum';

/**
 * `satisfies` makes the compiler demand a card for each dashboard state, while `as const` keeps
 * the exact card names in the return type of `homeContent`. States may share a card.
 */
const cards = {
  NEW_NUMBER: 'NewNumberCardWithItems',
  NEW_NUMBER__ACTIVATION_IN_PROGRESS: 'NewNumberActivationInProgress',
  NEW_NUMBER__ACTIVATED: 'NewNumberActivationInProgress',
  PORT_NUMBER: 'PortNumberCardWithItems',
  PORT_NUMBER__ESIM_SETUP: 'PortNumberCardWithItems',
  PORT_NUMBER__PRE_PORTING__SMS_SENT: 'PortNumberSMSSent',
  PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_1: 'ErrorSMSCode1',
  PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_2: 'ErrorSMSCode2',
  PORT_NUMBER__PRE_PORTING__WAITING: 'PortNumberWaiting',
  PORT_NUMBER__PORTING_IN_PROGRESS: 'PortNumberPortingInProgress',
  PORT_NUMBER__ACTIVATED: 'PortNumberPortingInProgress',
  PORT_NUMBER__ERROR_PORTING_TIMEOUT: 'ErrorPortingTimeout',
  PORT_NUMBER__ERROR_PROVIDER_MISMATCH: 'ErrorProviderMismatch',
  ERROR_FATAL: 'ErrorFatal',
  ERROR_FATAL_MAX_RETRIES: 'ErrorFatal',
  ERROR_RETRY: 'ErrorRetry',
} as const satisfies Record<ActivateDashboardState, string>;

/** While a SIM is in the post, or an eSIM is still to be installed. */
const tracked: Record<SIMTypeEnum, (ActivateDashboardState | undefined)[]> = {
  [SIMTypeEnum.PLASTIC]: ['NEW_NUMBER', 'PORT_NUMBER'],
  [SIMTypeEnum.ESIM]: ['NEW_NUMBER', 'PORT_NUMBER', 'PORT_NUMBER__PORTING_IN_PROGRESS', 'PORT_NUMBER__ESIM_SETUP'],
};

/** A number that has arrived keeps its checklist until the service knows of its eSIM. */
const isESIMLeft = ({ orderType, isPortingCompleted, isActivationCompleted, isActivationFailed }: ActivateState) =>
  orderType === OrderTypeEnum.PORT_NUMBER && isPortingCompleted && !isActivationCompleted && !isActivationFailed;

/** What the home before activation shows. Null: nothing is loaded yet. */
export function homeContent(state: ActivateState, simType: SIMTypeEnum) {
  // Only null means "not loaded". An undefined state goes on and ends as 'ErrorFatal' without a
  // tracker, because neither list in `tracked` contains undefined.
  if (state.dashboardStateEnum === null) return null;
  // From here on both lookups use `shown`. An arrived number with its eSIM open thus gets
  // 'PortNumberCardWithItems' and 'wifi'.
  const shown = isESIMLeft(state) ? 'PORT_NUMBER__ESIM_SETUP' : state.dashboardStateEnum;
  const tracker = simType === SIMTypeEnum.ESIM ? ('wifi' as const) : ('delivery' as const);
  return {
    card: shown ? cards[shown] : 'ErrorFatal',
    tracker: tracked[simType].includes(shown) ? tracker : null,
  };
}
