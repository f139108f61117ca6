import { Platform } from 'react-native';

/** Browsers move the cursor to the end of a text that its field has changed. iPhones keep what is behind it, as here. */
export function keepCursor(target: unknown) {
  if (Platform.OS !== 'web') return;
  const input = target as HTMLInputElement;
  const { value, selectionEnd } = input;
  if (selectionEnd === null) return; // fields for e-mail addresses don't tell
  queueMicrotask(() => {
    const place = input.value.length - (value.length - selectionEnd);
    if (input.value !== value) input.setSelectionRange(place, place);
  });
}
