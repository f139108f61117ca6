import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { type Drawing, disc, fill, label, line, rect, type Shape } from './shapes';

/** A printed line of a document: what stands there, and where. */
type Entry = { caption?: string; text: string; x: number; y: number; width: number };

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
    if (!asked.includes(name)) return [line(`M${x} ${y + 14}h${width * 0.7}`, 5, Colors.GREY_PALE)];
    return [
      fill(rect(x - 8, y - 5, width + 12, 32, 7), Colors.PINK),
      line(rect(x - 8, y - 5, width + 12, 32, 7), 2, Colors.SALMON_SHADOW),
      ...(caption ? [label(caption, x, y + 6, 8, { fontFamily: Fonts.Euclid_Regular })] : []),
      label(text, x, y + (caption ? 20 : 15.5), 12.5, { fontFamily: Fonts.Euclid_SemiBold }),
    ];
  };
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

const licence = {
  name: { caption: 'Name', text: 'Alex Jordan Citizen', x: 108, y: 56, width: 140 },
  licence_number: { caption: 'Licence number', text: '12 345 678', x: 108, y: 94, width: 92 },
  dob: { caption: 'Date of birth', text: '01 JAN 1990', x: 108, y: 132, width: 92 },
  card_number: { caption: 'Card number', text: '2 045 678 901', x: 170, y: 159, width: 104 },
};
const plainLine = (y: number): Entry => ({ text: '', x: 24, y, width: 330 });
const licenceBack = {
  card_number: { ...licence.card_number, x: 24, y: 66 },
  first: plainLine(110),
  second: plainLine(132),
  third: plainLine(154),
};

/** States that print the card number on the back. */
const onTheBack = ['NT', 'SA', 'VIC', 'WA'];
const states = ['ACT', 'NSW', 'NT', 'QLD', 'SA', 'TAS', 'VIC', 'WA'] as const;
const licenceFields = ['licence_number', 'card_number', 'name', 'dob'] as const;

const drawLicence = (state: string, field: string) =>
  field === 'card_number' && onTheBack.includes(state)
    ? guide(`${state} driver licence, back`, Colors.SALMON_LIGHT, licenceBack, [field])
    : guide(`${state} driver licence`, Colors.SALMON_LIGHT, licence, [field], portrait(20, 58));

const medicareColors = { Green: Colors.GREEN_DARK, Blue: '#BFD3F2', Yellow: '#F8E3A0' };
const medicare = {
  number: { text: '2345 67890 1', x: 28, y: 62, width: 98 },
  name: { text: '1 ALEX J CITIZEN', x: 28, y: 104, width: 136 },
  expiry: { caption: 'Valid to', text: '01/2030', x: 200, y: 150, width: 62 },
};
const medicareFields = { number: ['number', 'expiry'], name: ['name'] };

const passport = {
  passport_document_number: { caption: 'Document No.', text: 'PA1234567', x: 186, y: 54, width: 84 },
  passport_name: { caption: 'Name', text: 'CITIZEN ALEX JORDAN', x: 108, y: 90, width: 150 },
  passport_dob: { caption: 'Date of birth', text: '01 JAN 1990', x: 108, y: 126, width: 92 },
};
const machineLines = [168, 180].map((y) => line(`M20 ${y}h254`, 4, Colors.GREY_PALE));

type State = (typeof states)[number];
type DocumentName =
  | `${State}_${(typeof licenceFields)[number]}`
  | `Medicare_${keyof typeof medicareColors}_${keyof typeof medicareFields}`
  | keyof typeof passport;

/** Where on an identity document the asked field is printed. */
export const documentPictures = Object.fromEntries([
  ...states.flatMap((state) => licenceFields.map((field) => [`${state}_${field}`, drawLicence(state, field)])),
  ...Object.entries(medicareColors).flatMap(([color, fillColor]) =>
    Object.entries(medicareFields).map(([field, asked]) => [
      `Medicare_${color}_${field}`,
      guide('Medicare', fillColor, medicare, asked),
    ]),
  ),
  ...Object.keys(passport).map((field) => [
    field,
    guide('Passport', '#C9D4E8', passport, [field], [...portrait(20, 58), ...machineLines]),
  ]),
]) as Record<DocumentName, Drawing>;
