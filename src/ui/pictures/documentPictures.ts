/*
 * Draws identity documents as vector shapes, with the entries a form asks for highlighted and the
 * others reduced to grey lines. The tables for licences, Medicare cards and passports hold texts
 * and positions, and `guide` paints any of them in the same frame. All drawings are built once,
 * when the module loads, and are looked up by a key made of the document and the field.
 */
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { type Drawing, disc, fill, label, line, rect, type Shape } from './shapes';

/** A printed line of a document: what stands there, and where. */
type Entry = { caption?: string; text: string; x: number; y: number; width: number };

/**
 * All positions below are in these units. `Picture` scales them: at size 147 a guide is 147 * 200
 * / 294 = 100 high.
 */
const WIDTH = 294;
const HEIGHT = 200;

/** The document in one colour, with the entries that are asked for marked; of the others only grey lines are seen. */
function guide(
  title: string,
  color: string,
  entries: Record<string, Entry>,
  asked: string[],
  more: Shape[] = [],
): Drawing {
  const drawEntry = ([name, { caption, text, x, y, width }]: [string, Entry]) => {
    // The grey line is shorter than the entry's room: a width of 140 gives a line of 98. An asked
    // name that is missing from `entries` marks nothing and raises no error.
    if (!asked.includes(name)) return [line(`M${x} ${y + 14}h${width * 0.7}`, 5, Colors.GREY_PALE)];
    return [
      fill(rect(x - 8, y - 5, width + 12, 32, 7), Colors.PINK),
      line(rect(x - 8, y - 5, width + 12, 32, 7), 2, Colors.SALMON_SHADOW),
      ...(caption ? [label(caption, x, y + 6, 8, { fontFamily: Fonts.Euclid_Regular })] : []),
      label(text, x, y + (caption ? 20 : 15.5), 12.5, { fontFamily: Fonts.Euclid_SemiBold }),
    ];
  };
  // Later shapes cover earlier ones: the shadow lies 3 units below the card, the coloured header
  // goes on the white ground, and the outline comes last so that nothing cuts into it.
  return {
    width: WIDTH,
    height: HEIGHT,
    shapes: [
      fill(rect(2, 5, 290, 193, 14), Colors.SALMON_SHADOW, { opacity: 0.12 }),
      fill(rect(2, 2, 290, 193, 14), Colors.WHITE),
      fill('M16 2h262a14 14 0 0 1 14 14v24H2V16A14 14 0 0 1 16 2z', color),
      label(title, 18, 27, 14, { fontFamily: Fonts.Euclid_SemiBold }),
      ...more,
      ...Object.entries(entries).flatMap(drawEntry),
      line(rect(2, 2, 290, 193, 14), 1.2, Colors.GREY_MID),
    ],
  };
}

const portrait = (x: number, y: number): Shape[] => [
  fill(rect(x, y, 68, 84, 8), Colors.GREY),
  fill(disc(x + 34, y + 32, 14), Colors.GREY_DARK),
  fill(`M${x + 8} ${y + 84}a26 28 0 0 1 52 0z`, Colors.GREY_DARK),
];

/**
 * The keys must equal the names in `licenceFields`, since `guide` compares them. The card number's
 * text stays empty here because `drawLicence` fills it in for each state.
 */
const licence = {
  name: { caption: 'Name', text: 'Alex Jordan Citizen', x: 108, y: 56, width: 140 },
  licence_number: { caption: 'Licence number', text: '12 345 670', x: 108, y: 94, width: 92 },
  dob: { caption: 'Date of birth', text: '01 JAN 1990', x: 108, y: 132, width: 92 },
  card_number: { caption: 'Card number', text: '', x: 170, y: 159, width: 104 },
};
/**
 * Filler that is never asked for, so only its grey line appears: 330 * 0.7 = 231 units, from x 24
 * to 255, inside the card.
 */
const plainLine = (y: number): Entry => ({ text: '', x: 24, y, width: 330 });
const linesOfBack = { first: plainLine(110), second: plainLine(132), third: plainLine(154) };

/** States that print the card number on the back. */
const onTheBack = ['NT', 'SA', 'VIC', 'WA'];
/** A card number as long as those of each state. */
const cardNumbers = {
  ACT: '2045678901',
  NSW: '2045678901',
  NT: '20456789',
  QLD: '204567890A',
  SA: 'DL2045678',
  TAS: 'D20456789',
  VIC: 'P2045678',
  WA: '2045678901',
};
const states = Object.keys(cardNumbers) as State[];
const licenceFields = ['licence_number', 'card_number', 'name', 'dob'] as const;

function drawLicence(state: State, field: string) {
  const card_number = { ...licence.card_number, text: cardNumbers[state] };
  // Only the card number of a state in `onTheBack` needs the other side: VIC with `card_number`
  // goes on to the back, while VIC with `name` and ACT with `card_number` are drawn on the front.
  if (field !== 'card_number' || !onTheBack.includes(state)) {
    const front = { ...licence, card_number };
    return guide(`${state} driver licence`, Colors.SALMON_LIGHT, front, [field], portrait(20, 58));
  }
  // Moved to the top left, clear of the filler lines; caption and width stay as on the front.
  const back = { card_number: { ...card_number, x: 24, y: 66 }, ...linesOfBack };
  return guide(`${state} driver licence, back`, Colors.SALMON_LIGHT, back, [field]);
}

const medicareCards = {
  Green: { color: Colors.GREEN_DARK, expiry: '01/2030' },
  Blue: { color: '#BFD3F2', expiry: '31/01/30' },
  Yellow: { color: '#F8E3A0', expiry: '31/01/30' },
};
const medicare = {
  number: { text: '2345 67890 1', x: 28, y: 62, width: 98 },
  name: { text: '1 ALEX J CITIZEN', x: 28, y: 104, width: 136 },
  expiry: { caption: 'Valid to', text: '', x: 200, y: 150, width: 62 },
};
/**
 * Asking for the number marks the expiry as well, so one picture serves both; asking for the name
 * marks the name alone.
 */
const medicareFields = { number: ['number', 'expiry'], name: ['name'] };

const passport = {
  passport_document_number: { caption: 'Document No.', text: 'PA1234560', x: 186, y: 54, width: 84 },
  passport_name: { caption: 'Name', text: 'CITIZEN ALEX JORDAN', x: 108, y: 90, width: 150 },
  passport_dob: { caption: 'Date of birth', text: '01 JAN 1990', x: 108, y: 126, width: 92 },
};
const machineLines = [168, 180].map((y) => line(`M20 ${y}h254`, 4, Colors.GREY_PALE));

/**
 * Must be kept in step with the key templates below: `Object.fromEntries` loses the exact names,
 * and the cast at the end isn't checked against them.
 */
type State = keyof typeof cardNumbers;
type DocumentName =
  | `${State}_${(typeof licenceFields)[number]}`
  | `Medicare_${keyof typeof medicareCards}_${keyof typeof medicareFields}`
  | keyof typeof passport;

/** Where on an identity document the asked field is printed. */
export const documentPictures = Object.fromEntries([
  ...states.flatMap((state) => licenceFields.map((field) => [`${state}_${field}`, drawLicence(state, field)])),
  ...Object.entries(medicareCards).flatMap(([name, { color, expiry }]) => {
    // A copy for each colour, so that the shared `medicare` table keeps its empty expiry.
    const entries = { ...medicare, expiry: { ...medicare.expiry, text: expiry } };
    return Object.entries(medicareFields).map(([field, asked]) => [
      `Medicare_${name}_${field}`,
      guide('Medicare', color, entries, asked),
    ]);
  }),
  ...Object.keys(passport).map((field) => [
    field,
    guide('Passport', '#C9D4E8', passport, [field], [...portrait(20, 58), ...machineLines]),
  ]),
]) as Record<DocumentName, Drawing>;
