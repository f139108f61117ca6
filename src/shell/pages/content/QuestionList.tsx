/*
 * Draws a heading and under it one accordion row for each item, in the order given; an empty list
 * leaves the heading alone.
 */
import { StyleSheet } from 'react-native';
import type { FAQ } from '../../../models/content/pageItems';
import { AccordionItem } from '../../../ui/text/AccordionItem';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

/**
 * Two questions may share a title, since rows are keyed by their position. The other side of this
 * is that a row's state stays with its place, not with its question, if the order changes.
 */
type Props = { title: string; items: Pick<FAQ, 'title' | 'content'>[] };

/** Questions that open to show their answers. */
export const QuestionList = ({ title, items }: Props) => (
  <>
    <StyledText role="heading" style={styles.title}>
      {title}
    </StyledText>
    {items.map((question, i) => (
      <AccordionItem key={i} label={question.title} content={question.content} />
    ))}
  </>
);

const styles = StyleSheet.create({
  title: {
    marginTop: 30,
    marginBottom: 10,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET,
    fontFamily: Fonts.Taviraj_Regular,
    fontSize: 24,
    lineHeight: 36,
    color: Colors.BLACK,
  },
});
