import { maskText } from '../../models/formatters/maskText';
import { fieldLength } from './fieldRules';

export type FieldForm = {
  /** Input mask in the notation of `maskText`. */
  mask?: string | null;
  /** For a mask that depends on the content, such as a card's: the mask of what was just typed or pasted. */
  maskFor?: (typed: string) => string | null;
  /** Brings what was typed, pasted or filled in into the usual form, before the mask sees it. */
  clean?: (typed: string) => string;
};

/** Letters and digits: what counts of a text, whatever separates them. */
export const signsOf = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '');

/** What an edit took away at one place of a text, and what it put there. */
function changeOf(text: string, entered: string) {
  const shorter = Math.min(text.length, entered.length);
  let before = 0;
  while (before < shorter && text[before] === entered[before]) before += 1;
  let behind = 0;
  while (behind < shorter - before && text.at(-1 - behind) === entered.at(-1 - behind)) behind += 1;
  return {
    removed: text.slice(before, text.length - behind),
    added: entered.slice(before, entered.length - behind),
    isInside: behind > 0,
  };
}

/** Letters that aren't a plain one with marks. */
const others: Record<string, string> = { đ: 'd', Đ: 'D', Ð: 'D', ı: 'i', æ: 'ae', œ: 'oe', þ: 'th', Þ: 'Th', ŋ: 'ng' };

const plainLetter = (letter: string) =>
  maskText('%o', letter) || others[letter] || letter.normalize('NFD').replace(/\p{M}/gu, '');

/** Masks would drop the letters that they don't know. They become plain ones, as people write them on forms here. */
export const plainLetters = (text: string) => text.normalize('NFC').replace(/\p{L}/gu, plainLetter);

/** Clipboards and keyboards write some signs of names in a finer way than the masks, and blanks around them. */
const plainSigns = (text: string) => text.replace(/[‘’]/g, "'").replace(/[‐‑–]/g, '-').replace(/\s+/g, ' ').trimStart();

/** A separator ends a number of a date, which may lack its 0. Where two digits make a year, all four may be written. */
function completeDate(mask: string, typed: string, added: string) {
  const hasEnded = /[ .,/-]/.test(added);
  const date = hasEnded
    ? typed
        .replace(/[ .,/-]+/g, '/')
        .replace(/^\//, '')
        .replace(/\b([1-9])\//g, '0$1/')
    : typed;
  return mask.endsWith('/%Y%Y') ? date.replace(/^((\d\d\/?)+)20(\d\d?)$/, '$1$3') : date;
}

/** No number of a date takes digits from the next one, unless the slash between them was deleted. */
function maskDate(mask: string, date: string) {
  const parts = mask.split('/');
  const numbers = date.split('/').slice(0, parts.length);
  const last = numbers.length - 1;
  if (numbers.some((number, i) => i < last && number.length > 2)) return maskText(mask, date);
  return numbers.map((number, i) => maskText(i < last ? parts[i] : parts.slice(i).join('/'), number)).join('/');
}

/** Whether a number of a date was deleted with its slash. The first digit of another one makes no sense there yet. */
const lacksSlash = (mask: string, date: string) =>
  /^[\d/]+$/.test(date) && date.length < fieldLength(mask) && date.split('/').length < mask.split('/').length;

/** What a field holds after an edit; null when it has no room for what was added. */
export function takeTyped({ mask, maskFor, clean }: FieldForm, text: string, written: string): string | null {
  const entered = mask ? plainLetters(written) : written;
  const { removed, added, isInside } = changeOf(text, entered);
  // A deletion is taken as it is: the mask would put back the separator that the customer just deleted.
  if (!added) return entered;
  const cleaned = clean?.(entered) ?? entered;
  const typedMask = maskFor ? maskFor(cleaned) : mask;
  if (!typedMask) return cleaned;
  const isDate = typedMask.includes('/');
  // A blank between two names may begin a third.
  const tidied = added === ' ' ? cleaned : plainSigns(cleaned);
  const typed = isDate ? completeDate(typedMask, tidied, added) : tidied;
  const formed = isDate ? maskDate(typedMask, typed) : maskText(typedMask, typed);
  const isCut = signsOf(formed).length < signsOf(typed).length && (isDate || formed.length >= fieldLength(typedMask));
  if (isCut && isInside && lacksSlash(typedMask, typed)) return typed;
  if (!isCut || !text || removed) return formed;
  // One key too many would push out another. But a whole number that is pasted beside another takes its place.
  const whole = added.length > 1 ? takeTyped({ mask, maskFor, clean }, '', added) : null;
  return whole && whole.length >= text.length ? whole : null;
}
