import { useEffect, useRef, useState } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import { maskText } from '../../models/formatters/maskText';
import { type FieldVerdict, showsError } from './fieldRules';
import { contentOf, type FieldContent, type FieldForm, takeTyped } from './takeTyped';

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

/** The content of a text field, and whether it shows its error: when the customer is done, not per keystroke. */
export function useFieldText(options: FieldTextOptions) {
  const { value, mask, isMasked, isValid, forcedMessage, invalidMessage, emptyMessage } = options;
  const given = (isMasked && mask ? maskText(mask, value, true) : value) ?? '';
  const [content, setContent] = useState(() => contentOf(given));
  const { text, shown } = content;
  // Phones queue keys while the app is busy, so several can arrive before the next render.
  const newest = useRef(content);
  const isSubmitted = useRef(false);
  const [lastGiven, setLastGiven] = useState(given);
  const [hasError, setHasError] = useState(false);
  const errorShows = hasError || options.hasFailedValidation === true;

  function hold(next: FieldContent) {
    newest.current = next;
    setContent(next);
  }

  if (lastGiven !== given) {
    setLastGiven(given);
    if (value !== text) hold(contentOf(given)); // else the owner only gives back what was typed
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

  function edit(entered: string) {
    const held = newest.current;
    const next = takeTyped(options, held, entered);
    hold(next);
    const isStuck = next.refused === 'separator'; // until something is deleted
    if (next.refused && next.text === held.text) return setHasError((shows) => shows || isStuck);
    setHasError(false);
    options.onChange?.(next.text);
  }

  const isComplete = text !== '' && isValid === true;
  /** False if the text isn't valid. Several submissions before the next render are one. */
  function submit() {
    isSubmitted.current = true;
    hold({ ...newest.current, refused: undefined }); // the customer has seen what is missing
    return isComplete || newest.current.text !== text;
  }
  useEffect(() => {
    if (!isSubmitted.current) return;
    isSubmitted.current = false;
    if (isComplete) options.onSubmit?.(text);
    else if (text || emptyMessage) setHasError(true);
  });

  return { text, shown, errorShows, edit, submit, leave: () => hold(contentOf(newest.current.text)) };
}
