/*
 * Runs both checklist builders over tables of activation states and compares the rows they give as
 * short strings. The cases start from shared state objects in which more and more flags are true,
 * and `read` turns a row into its tick or dash, its icon and the step that a tap begins. The
 * expected arrays fix the order of the rows as well as their content; labels are not compared.
 */
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { newNumberRows, portNumberRows, type Row } from './checklist';

const { ESIM, PLASTIC } = SIMTypeEnum;
const { RETAIL, NON_RETAIL } = SIMChannelEnum;

const nothing = {
  isEmailVerified: false,
  isVerified: false,
  isBinVerified: false,
  isSimCardScanned: false,
  isPlanTypeSelected: false,
  isPortingCompleted: false,
};
const known = { ...nothing, isEmailVerified: true, isVerified: true };
/**
 * The address is still unverified here, so the mail row is the one to act on, while the identity
 * row is expected to be gone rather than ticked.
 */
const byCard = { ...nothing, isVerified: true, isBinVerified: true };

/** "✓" is done, "-" faded; then what a tap begins. */
const read = ({ isCompleted, isActive, step, iconRef }: Row) =>
  `${isCompleted ? '✓' : isActive ? '' : '-'}${iconRef}${step && (isActive || null) ? ` ${step}` : ''}`;

// A step is printed for active rows only. '-esim' therefore doesn't mean that the row has no step:
// its `setUpESIM` is there but stays hidden until the turn of the row has come.
test.each([
  ['eSIM, nothing done', ESIM, nothing, ['mail verifyEmail', '-verify-id', '-esim', '-tarvel']],
  ['verified by the card', ESIM, byCard, ['mail verifyEmail', '-esim', '-tarvel']],
  ['eSIM to set up', ESIM, known, ['✓mail', '✓verify-id', 'esim setUpESIM', '-tarvel']],
  [
    'eSIM installed',
    ESIM,
    { ...known, isSimCardScanned: true },
    ['✓mail', '✓verify-id', '✓esim', 'tarvel activateESIM'],
  ],
  ['a SIM card', PLASTIC, known, ['✓mail', '✓verify-id', 'tarvel activateSIM']],
])('a new number: %s', (_, simType, state, rows) => {
  expect(newNumberRows({ simType, simChannel: NON_RETAIL }, state).map(read)).toEqual(rows);
});

const verified = ['✓mail', '✓verify-id'];
/**
 * The provider question is answered from here on. Its row is ticked but keeps `giveProvider`,
 * which reads as '✓id giveProvider'.
 */
const given = { ...known, isPlanTypeSelected: true };

test.each([
  ['nothing done', ESIM, NON_RETAIL, nothing, ['mail verifyEmail', '-verify-id', '-id', '-switch', '-esim']],
  ['to be told about', ESIM, NON_RETAIL, known, [...verified, 'id giveProvider', '-switch', '-esim']],
  ['to an eSIM', ESIM, NON_RETAIL, given, [...verified, '✓id giveProvider', 'switch startSwitch', '-esim']],
  [
    'that is here, its eSIM not',
    ESIM,
    NON_RETAIL,
    { ...given, isPortingCompleted: true },
    [...verified, '✓id', '✓switch', 'esim setUpPortedESIM'],
  ],
  [
    'to a posted SIM',
    PLASTIC,
    NON_RETAIL,
    given,
    [...verified, '✓id giveProvider', 'sim scanSIM', '-switch', '-tarvel'],
  ],
  [
    'to a posted SIM that was scanned',
    PLASTIC,
    NON_RETAIL,
    { ...given, isSimCardScanned: true },
    [...verified, '✓id giveProvider', '✓sim scanSIM', 'switch startSwitch', '-tarvel'],
  ],
  [
    'to a SIM from a shop that the order lacks',
    PLASTIC,
    RETAIL,
    given,
    [...verified, '✓id giveProvider', 'switch', '-tarvel'],
  ],
])('a number that is kept: %s', (_, simType, simChannel, state, rows) => {
  expect(portNumberRows({ simType, simChannel }, state).map(read)).toEqual(rows);
});
