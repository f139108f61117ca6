import { useEffect, useState } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import { maskText } from '../../models/formatters/maskText';
import { type FieldVerdict, fieldLength, showsError } from './fieldRules';

export type FieldTextOptions = FieldVerdict & {
  /** The owner's content. A new one replaces what was typed. */
  value?: string | null;
  /** Input mask in the notation of `maskText`. */
  mask?: string | null;
  /** For a mask that depends on the content, such as a card's: the mask of what was just typed or pasted. */
  maskFor?: (typed: string) => string | null;
  /** Brings what was typed, pasted or filled in into the usual form, before the mask sees it. */
  clean?: (typed: string) => string;
  /** Whether the owner's content is brought into the form of the mask too. */
  isMasked?: boolean;
  label?: string | null;
  placeholder?: string | null;
  isUppercase?: boolean;
  isLowercase?: boolean;
  onChange?: (text: string) => void;
  /** Called with valid content only. */
  onSubmit?: (text: string) => void;
};

/** Whether the whole is the part with something put in at one place. */
function isPartOf(part: string, whole: string) {
  let same = 0;
  while (same < part.length && part[same] === whole[same]) same += 1;
  return part.length < whole.length && whole.endsWith(part.slice(same));
}

/** Whether the mask has no room for more. */
const isFull = (mask: string, text: string) => maskText(mask, text, true).length >= fieldLength(mask);

/** What a text field holds, and whether it shows its error. An error shows when the customer is done, not per keystroke. */
export function useFieldText(options: FieldTextOptions) {
  const { value, mask, isMasked, isValid, forcedMessage, invalidMessage, emptyMessage } = options;
  const given = (isMasked && mask ? maskText(mask, value, true) : value) ?? '';
  const [text, setText] = useState(given);
  const [lastGiven, setLastGiven] = useState(given);
  const [hasError, setHasError] = useState(false);
  const errorShows = hasError || options.hasFailedValidation === true;

  if (lastGiven !== given) {
    setLastGiven(given);
    if (value !== text) setText(given); // else the owner only gives back what was typed
  }

  useEffect(() => {
    setHasError((shows) => showsError(shows, text, isValid, mask));
  }, [text, isValid, mask]);

  const name = options.label ?? options.placeholder;
  const message = forcedMessage || invalidMessage;
  useEffect(() => {
    if (!errorShows || isValid !== false || message == null) return;
    Actioner.trigger(keyDefs.FORM_FIELD_VALIDATE_ERROR, { form_field: name, error_message: message });
  }, [errorShows, isValid, message, name]);

  /** What the field holds next; null when it has no room for what was entered. */
  function shownFor(entered: string) {
    const { clean = String } = options;
    const typed = clean(entered);
    const typedMask = options.maskFor ? options.maskFor(typed) : mask;
    // A deletion is taken as it is: the mask would put back the separator that the customer just deleted.
    if (!typedMask || isPartOf(typed, text)) return typed;
    // A whole number pasted behind the beginning of one takes its place.
    const behind = entered.startsWith(text) && !entered.endsWith(text) ? clean(entered.slice(text.length)) : '';
    if (behind.length > 1 && isFull(typedMask, behind)) return maskText(typedMask, behind);
    if (isPartOf(text, typed) && isFull(typedMask, text)) return null; // the end would be pushed out
    return maskText(typedMask, typed);
  }

  function edit(entered: string) {
    let next = shownFor(entered);
    if (next === null) return;
    if (options.isUppercase) next = next.toUpperCase();
    if (options.isLowercase) next = next.toLowerCase();
    setText(next);
    setHasError(false);
    options.onChange?.(next);
  }

  /** Whether the field could go on. */
  function submit() {
    const isComplete = text !== '' && isValid === true;
    if (isComplete) options.onSubmit?.(text);
    else if (text || emptyMessage) setHasError(true);
    return isComplete;
  }

  return { text, errorShows, edit, submit };
}
