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

/** What was put in at one place of a text to make it the longer one; null if it isn't so. */
function addedTo(text: string, longer: string) {
  let start = 0;
  while (start < text.length && longer[start] === text[start]) start += 1;
  const end = longer.length - (text.length - start);
  return end > start && longer.endsWith(text.slice(start)) ? longer.slice(start, end) : null;
}

const countSigns = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '').length;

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

  /** Brings what was entered into form, and tells whether the mask had no room for all of it. */
  function form(entered: string) {
    const typed = options.clean?.(entered) ?? entered;
    const typedMask = options.maskFor ? options.maskFor(typed) : mask;
    if (!typedMask) return { typed, formed: typed, isCut: false };
    const formed = maskText(typedMask, typed);
    return { typed, formed, isCut: formed.length >= fieldLength(typedMask) && countSigns(formed) < countSigns(typed) };
  }

  /** What the field holds next; null when it has no room for what was added. */
  function shownFor(entered: string) {
    const { typed, formed, isCut } = form(entered);
    // A deletion is taken as it is: the mask would put back the separator that the customer just deleted.
    if (addedTo(typed, text) !== null) return typed;
    const added = isCut && text && addedTo(text, entered);
    if (!added) return formed;
    // One key too many would push out the end. But a whole number that is pasted beside another takes its place.
    const whole = form(added).formed;
    return whole.length < text.length ? null : whole;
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
