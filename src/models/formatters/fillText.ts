import Mustache from 'mustache';

const verbatim = { escape: (value: unknown) => String(value ?? '') };

/**
 * Fills the placeholders of a text. Nothing is escaped, since no text is shown as HTML. A number with blanks, such as that
 * of a phone, stays on one line. Editors write the remote texts by hand: one with a slip in it is left out.
 */
export function fillText(text: string, values: object) {
  try {
    return Mustache.render(text, values, undefined, verbatim).replace(/(\d) (?=\d)/g, '$1\u00A0');
  } catch {
    return '';
  }
}
