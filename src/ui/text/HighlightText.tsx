/*
 * Looks for a term in a text, ignoring case, and draws the text in up to three parts.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  search: string;
  text: string;
  /** Shorter terms mark nothing. */
  searchCharMin?: number;
};

/** A text with the first place where the search term occurs in bold. */
export function HighlightText({ search, text, searchCharMin = 3 }: Props) {
  // Dropping punctuation keeps signs such as "+" or "(" from acting as pattern syntax: "c++"
  // becomes "c", which is then too short to mark.
  const term = search.replace(/[^\w\s]/g, '');
  const start = term.length < searchCharMin ? -1 : text.search(new RegExp(term, 'i'));
  if (start < 0) return <Text style={styles.text}>{text}</Text>;
  // The term holds no pattern signs, so a match is as long as the term.
  const end = start + term.length;
  return (
    <Text style={styles.text}>
      {text.slice(0, start)}
      <Text style={styles.found}>{text.slice(start, end)}</Text>
      {text.slice(end)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: Fonts.Euclid_Regular, color: Colors.BLACK },
  found: { fontFamily: Fonts.Euclid_SemiBold },
});
