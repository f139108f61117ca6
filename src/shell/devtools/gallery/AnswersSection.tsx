/*
 * Shows the accordion and the rich text parser with documents built by hand. Small builder
 * functions nest plain objects into the tree shape that parse and AccordionItem take, so no
 * content has to be fetched.
 */
import { View } from 'react-native';
import { AccordionItem } from '../../../ui/text/AccordionItem';
import { parse } from '../../../ui/text/parse';
import { Specimen } from './Specimen';

/**
 * Marks become objects: text('Truly.', 'italic') carries marks [{ type: 'italic' }], and a call
 * without marks carries an empty array.
 */
const text = (value: string, ...marks: string[]) => ({
  nodeType: 'text',
  value,
  marks: marks.map((type) => ({ type })),
  data: {},
});
const node = (nodeType: string, content: object[], data = {}) => ({ nodeType, content, data });
const paragraph = (...content: object[]) => node('paragraph', content);
/**
 * A list item holds a paragraph, which holds the text, so the words sit two levels below the item.
 */
const item = (value: string) => node('list-item', [paragraph(text(value))]);

/**
 * Covers three heading levels, a list, a link and the bold, italic and underline marks. A newly
 * supported node type needs an example added here.
 */
const article = node('document', [
  node('heading-1', [text('One tree for each month')]),
  paragraph(
    text('Every subscription '),
    text('plants a tree', 'bold'),
    text(' each month. '),
    text('Truly.', 'italic'),
  ),
  node('heading-2', [text('Where they grow')]),
  node('unordered-list', [item('Along rivers, where roots hold the soil'), item('On farms'), item('In towns')]),
  node('heading-3', [text('Want to see them?')]),
  paragraph(
    text('Have a look at '),
    node('hyperlink', [text('the map')], { uri: 'https://example.com' }),
    text(', which is '),
    text('always up to date', 'underline'),
    text('.'),
  ),
]) as any;
const answer = node('document', [paragraph(text('Yes. Keep your old SIM in the phone until we tell you.'))]) as any;

export function AnswersSection() {
  return (
    <>
      <Specimen label="AccordionItem">
        <AccordionItem label="Can I keep my number?" content={answer} isExpanded />
        <AccordionItem label="What happens to the data that I don't use by the end of the month?" content={answer} />
      </Specimen>
      <Specimen label="Rich text of the content service">
        <View style={{ paddingHorizontal: 36 }}>{parse(article)}</View>
      </Specimen>
    </>
  );
}
