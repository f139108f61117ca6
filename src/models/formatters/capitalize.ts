/** Lower case, with a capital at the start of each word. Only a blank starts a new word: "O'Connell" gives "O'connell". */
export function capitalize<Text extends string | null | undefined>(text: Text) {
  if (!text) return text;
  return text
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}
