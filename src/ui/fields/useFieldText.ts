import { useEffect, useRef, useState } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import { maskText } from '../../models/formatters/maskText';
import { type FieldVerdict, showsError } from './fieldRules';
import { contentOf, type FieldForm, signsOf, takeTyped } from './takeTyped';

export type FieldTextOptions = FieldVerdict &
  FieldForm & {
    /** The owner's content. A new one replaces what was typed. */
    value?: string | null;
    /** Whether the owner's content is brought into the form of the mask too. */
    isMasked?: boolean;
    label?: string | null;
    placeholder?: string | null;
    onChange?: (text: string) => void;
    /** Called with valid content only. */
    onSubmit?: (text: string) => void;
  };

/** What a text field holds, and whether it shows its error. An error shows when the customer is done, not per keystroke. */
export function useFieldText(options: FieldTextOptions) {
  const { value, mask, isMasked, isValid, forcedMessage, invalidMessage, emptyMessage } = options;
  const given = (isMasked && mask ? maskText(mask, value, true) : value) ?? '';
  const [content, setContent] = useState(() => contentOf(given));
  const { text, shown } = content;
  const [lastGiven, setLastGiven] = useState(given);
  const [hasError, setHasError] = useState(false);
  const errorShows = hasError || options.hasFailedValidation === true;

  if (lastGiven !== given) {
    setLastGiven(given);
    if (value !== text) setContent(contentOf(given)); // else the owner only gives back what was typed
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

  /** Whether a key was refused. A separator doesn't end such a number: "02/13/" is no January. */
  const wasRefused = useRef(false);

  function edit(entered: string) {
    const isSeparator = entered.length > shown.length && signsOf(entered) === signsOf(shown);
    const isRefused = wasRefused.current && isSeparator && mask?.includes('/');
    const next = isRefused ? null : takeTyped(options, content, entered);
    wasRefused.current = next === null;
    if (next === null) return;
    setContent(next);
    setHasError(false);
    options.onChange?.(next.text);
  }

  /** Whether the field could go on. */
  function submit() {
    const isComplete = text !== '' && isValid === true;
    if (isComplete) options.onSubmit?.(text);
    else if (text || emptyMessage) setHasError(true);
    return isComplete;
  }

  return { text, shown, errorShows, edit, submit, leave: () => setContent((held) => contentOf(held.text)) };
}
