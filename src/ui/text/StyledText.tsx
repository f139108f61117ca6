import { Children, type ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { Fonts } from '../theme/Fonts';

type Props = Omit<TextProps, 'children'> & {
  /** Words, and links between them. */
  children?: ReactNode;
  boldStyle?: StyleProp<TextStyle>;
};

/** A text whose runs between <b> and </b> are bold. */
export function StyledText({ children, boldStyle = { fontFamily: Fonts.Euclid_SemiBold }, ...others }: Props) {
  const runsOf = (text: string) => {
    // Split at the tags: every second piece is the slash of a closing tag, or empty for an opening one.
    const pieces = text.split(/<(\/?)b>/);
    return pieces.map((piece, i) => {
      if (i % 2) return null;
      const isBold = i > 0 && pieces[i - 1] === '';
      return isBold ? (
        <Text key={i} style={boldStyle}>
          {piece}
        </Text>
      ) : (
        piece
      );
    });
  };
  return (
    <Text {...others}>{Children.map(children, (child) => (typeof child === 'string' ? runsOf(child) : child))}</Text>
  );
}
