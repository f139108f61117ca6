import { Platform } from 'react-native';
import { signsOf } from './takeTyped';

/** Browsers move the cursor to the end of a text that its field has changed. Phones keep its place, and so does this. */
export function keepCursor(target: unknown) {
  if (Platform.OS !== 'web') return;
  const input = target as HTMLInputElement;
  const { value, selectionEnd } = input;
  if (selectionEnd === null) return; // fields for e-mail addresses don't tell
  const rest = value.slice(selectionEnd);
  const behind = signsOf(rest);
  queueMicrotask(() => {
    if (input.value === value) return;
    let place = input.value.length - (input.value.endsWith(rest) ? rest.length : 0);
    while (place > 0 && signsOf(input.value.slice(place)).length < behind.length) place -= 1;
    if (signsOf(input.value.slice(place)) === behind) input.setSelectionRange(place, place);
  });
}
