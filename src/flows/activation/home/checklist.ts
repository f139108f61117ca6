/*
 * Turns the flags of an activation state into the ordered rows of a to-do list, with one function
 * for a new number and one for a number that is kept. Both build their rows through `row`, and
 * both spread the array from `identityRow`, which lets that row drop out without leaving a gap.
 * Nothing is stored or begun here: a row merely names the step for a tap, and the caller has to
 * run it.
 */
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import type { ActivateState, Order } from '../../../models/SDKModels';

/** What a tap on a row begins. */
export type Step =
  | 'verifyEmail'
  | 'verifyIdentity'
  | 'setUpESIM'
  | 'activateESIM'
  | 'activateSIM'
  | 'giveProvider'
  | 'startSwitch'
  | 'setUpPortedESIM'
  | 'scanSIM';

/**
 * `isActive` and `step` are set independently, so a tap should count only when both allow it. A
 * verified mail row for a new number is active without a step, and an eSIM row that waits for the
 * identity check has a step without being active.
 */
export type Row = {
  iconRef: string;
  label: string;
  /** Its turn has come. */
  isActive: boolean;
  /**
   * Can be true together with `isActive`: an answered provider row stays open for changes until
   * the number has been brought over.
   */
  isCompleted: boolean;
  /** Null while a tap does nothing. */
  step: Step | null;
};

/**
 * Flags may come in as null, and the comparisons with true make that "no". A label with two texts
 * is looked up under 'true' or 'false', so null gives the 'false' text too.
 */
const row = (
  iconRef: string,
  text: string | { true: string; false: string },
  isActive: boolean | null,
  isCompleted: boolean | null,
  step: Step | null,
): Row => ({
  iconRef,
  label: typeof text === 'string' ? text : text[isCompleted ? 'true' : 'false'],
  isActive: isActive === true,
  isCompleted: isCompleted === true,
  step,
});

type Checked = Pick<Order, 'simType' | 'simChannel'>;
type State = Pick<
  ActivateState,
  'isEmailVerified' | 'isVerified' | 'isBinVerified' | 'isSimCardScanned' | 'isPlanTypeSelected' | 'isPortingCompleted'
>;

/**
 * Gives an array of no row or one, since customers verified by their card have nothing to do here.
 * Otherwise the row becomes active with the verified address and loses its step once the identity
 * is verified.
 */
const identityRow = (text: { true: string; false: string }, { isBinVerified, isEmailVerified, isVerified }: State) =>
  isBinVerified ? [] : [row('verify-id', text, isEmailVerified, isVerified, isVerified ? null : 'verifyIdentity')];

/** What is left to do until a new number works. */
export function newNumberRows({ simType }: Checked, state: State): Row[] {
  const { isEmailVerified, isVerified, isSimCardScanned } = state;
  const isKnown = isEmailVerified && isVerified;
  // For an eSIM the scanned flag stands for "installed". It ticks the eSIM row and at the same
  // moment makes the activation row active.
  const isInstalled = isSimCardScanned;
  return [
    row('mail', AppTexts.THPNN_TODO_VerifyEmail, true, isEmailVerified, isEmailVerified ? null : 'verifyEmail'),
    ...identityRow(AppTexts.THPNN_TODO_VerifyIdentity, state),
    ...(simType === SIMTypeEnum.ESIM
      ? [
          row('esim', AppTexts.THPNN_TODO_SetupESIM, isKnown, isInstalled, isInstalled ? null : 'setUpESIM'),
          row('tarvel', AppTexts.THPNN_TODO_ActivateESIM, isInstalled, false, 'activateESIM'),
        ]
      : [row('tarvel', AppTexts.THPNN_TODO_ActivateSIM, isKnown, false, 'activateSIM')]),
  ];
}

/** What is left to do until the number that the customer keeps works here. */
export function portNumberRows({ simType, simChannel }: Checked, state: State): Row[] {
  const { isEmailVerified, isVerified, isPlanTypeSelected, isSimCardScanned, isPortingCompleted } = state;
  // Decides what the switch waits for. A posted SIM gets a scan row first, and the switch becomes
  // active with `isSimCardScanned`; otherwise it becomes active as soon as the plan type is known.
  const isPosted = simChannel === SIMChannelEnum.NON_RETAIL;
  // Closes the provider row and, for an eSIM, ticks the switch and opens the set-up row.
  const isOver = isPortingCompleted;
  // With the plan type chosen and a retail SIM not scanned, the switch row is active but has a
  // null step, so it shows its turn while a tap does nothing. The closing row for a SIM card is
  // fixed as inactive and without a step.
  return [
    row(
      'mail',
      AppTexts.THPPN_TODO_VerifyEmail,
      !isEmailVerified,
      isEmailVerified,
      isEmailVerified ? null : 'verifyEmail',
    ),
    ...identityRow(AppTexts.THPNN_TODO_VerifyIdentity, state),
    row(
      'id',
      AppTexts.THPPN_TODO_ProviderInfo,
      isEmailVerified && isVerified,
      isPlanTypeSelected,
      isOver ? null : 'giveProvider',
    ),
    ...(simType === SIMTypeEnum.ESIM
      ? [
          row('switch', AppTexts.THPPN_TODO_SwitchESIM, isPlanTypeSelected, isOver, isOver ? null : 'startSwitch'),
          row('esim', AppTexts.THPPN_TODO_SetupESIM, isOver, false, 'setUpPortedESIM'),
        ]
      : [
          ...(isPosted
            ? [row('sim', AppTexts.THPPN_TODO_ScanSIM, isPlanTypeSelected, isSimCardScanned, 'scanSIM')]
            : []),
          row(
            'switch',
            AppTexts.THPPN_TODO_Switch,
            isPosted ? isSimCardScanned : isPlanTypeSelected,
            false,
            isSimCardScanned ? 'startSwitch' : null,
          ),
          row('tarvel', AppTexts.THPPN_TODO_ActivateSIM, false, false, null),
        ]),
  ];
}
