/** The text without any white space; null when there is no text. */
export function removeSpaces(text: string | null | undefined) {
  return text ? text.replace(/\s/g, '') : null;
}
