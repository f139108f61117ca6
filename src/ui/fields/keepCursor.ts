import { Platform } from 'react-native';

/** Browsers move the cursor to the end of the text when its field takes no more. Phones keep its place, and so does this. */
export function keepCursor(target: unknown, text: string) {
  if (Platform.OS !== 'web') return;
  const input = target as HTMLInputElement;
  const place = (input.selectionEnd ?? 0) - (input.value.length - text.length);
  queueMicrotask(() => {
    if (input.value === text && input.selectionEnd !== null) input.setSelectionRange(place, place);
  });
}
