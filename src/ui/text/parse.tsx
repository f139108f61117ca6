import { Fragment, type ReactNode } from 'react';
import { Text } from 'react-native';
import type { RichText } from '../../models/content/pageItems';
import { richTextMarks, richTextNodes } from './richTextNodes';

type Replacement = { from: string; to: string };

/**
 * Draws a rich-text document of the content service; nothing for an entry whose text isn't written yet.
 * The replacement is made once in each run of text.
 */
export function parse(document: RichText | null | undefined, replacement: Replacement | null = null): ReactNode {
  if (!document) return null;
  const drawRun = ({ value, marks = [] }: RichText) => {
    const text = value ?? '';
    const shown = replacement ? text.replace(replacement.from, () => replacement.to) : text;
    const wrap = (run: ReactNode, { type }: { type: string }) => <Text style={richTextMarks[type]}>{run}</Text>;
    return marks.reduce(wrap, shown);
  };
  const draw = (node: RichText, key?: number, parent?: RichText): ReactNode => {
    if (node.nodeType === 'text') return <Text key={key}>{drawRun(node)}</Text>;
    const children = node.content?.map((child, i) => draw(child, i, node));
    const drawNode = richTextNodes[node.nodeType];
    return <Fragment key={key}>{drawNode ? drawNode(node, children, parent) : children}</Fragment>;
  };
  return draw(document);
}
