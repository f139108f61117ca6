import { getState, Predicate } from '../../models/SDKModels';

/** Where the add-on for international calls stands. */
export const IDDAddonStateEnum = {
  /** Active and continuing by itself: nothing to show. */
  NONE: 'NONE',
  IDD_ACTIVE: 'IDD_ACTIVE',
  /** Active now, and it stops at the next renewal. */
  IDD_SCHEDULE_SUSPEND: 'IDD_SCHEDULE_SUSPEND',
  /** Starts at the next renewal. */
  IDD_SCHEDULE_ACTIVE: 'IDD_SCHEDULE_ACTIVE',
  IDD_INACTIVE: 'IDD_INACTIVE',
} as const;
export type IDDAddonStateEnum = keyof typeof IDDAddonStateEnum;

const { Any, True, False } = Predicate;

const row = (hasActiveIDDAddon: typeof Any, hasScheduledIDDAddon: typeof Any, activeIDDAddonProductContinue = Any) => ({
  hasActiveIDDAddon,
  hasScheduledIDDAddon,
  activeIDDAddonProductContinue,
});

const matchState = getState({
  IDD_ACTIVE: row(True, True),
  IDD_SCHEDULE_SUSPEND: row(True, False, False),
  IDD_SCHEDULE_ACTIVE: row(False, True),
  IDD_INACTIVE: row(False, False),
});

type Input = { hasActiveIDDAddon: boolean; hasScheduledIDDAddon: boolean; activeIDDAddonProductContinue: boolean };

export const IDDAddonStateMachine = {
  getState: (input: Input): IDDAddonStateEnum => matchState(input) ?? IDDAddonStateEnum.NONE,
};
