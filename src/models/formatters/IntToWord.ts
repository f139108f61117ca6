const words = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

/** A small number as a word, for use in a sentence. Other values than 1 to 9 come back as they are. */
export function IntToWord<Value extends number | string | null | undefined>(value: Value) {
  if (!value) return null;
  return typeof value === 'number' ? (words[value - 1] ?? value) : value;
}
