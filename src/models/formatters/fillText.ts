import Mustache from 'mustache';

const verbatim = { escape: (value: unknown) => String(value ?? '') };

/** Fills the placeholders of a text. Nothing is escaped, since no text is shown as HTML. */
export const fillText = (text: string, values: object) => Mustache.render(text, values, undefined, verbatim);
