import { StyleSheet, Text } from 'react-native';
import type { FAQ } from '../../../models/content/pageItems';
import { AccordionItem } from '../../../ui/text/AccordionItem';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

type Props = { title: string; items: Pick<FAQ, 'title' | 'content'>[] };

/** Questions that open to show their answers. */
export const QuestionList = ({ title, items }: Props) => (
  <>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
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
