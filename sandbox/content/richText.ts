/**
 * Turns plain text with a few marks into a tree of rich-text nodes. `richText` sorts the lines
 * into blocks, and `words` splits the text of a line into text and link nodes.
 */
type Node = { nodeType: string; data: object; content?: Node[]; value?: string; marks?: { type: string }[] };

const node = (nodeType: string, content: Node[], data = {}): Node => ({ nodeType, data, content });

/** Words, with *these* in bold and [these](https://…) as a link. */
function words(text: string): Node[] {
  // The outer group makes `split` keep the marked parts: "in *Settings*, under" gives "in ",
  // "*Settings*" and ", under".
  return text.split(/(\*[^*]+\*|\[[^\]]+\]\([^)]+\))/).map((part) => {
    const link = /^\[([^\]]+)\]\(([^)]+)\)$/.exec(part);
    // The label goes through `words` again, so it may hold bold text.
    if (link) return node('hyperlink', words(link[1]), { uri: link[2] });
    const isBold = /^\*.+\*$/.test(part);
    return {
      nodeType: 'text',
      data: {},
      value: isBold ? part.slice(1, -1) : part,
      marks: isBold ? [{ type: 'bold' }] : [],
    };
  });
}

/** A document of the content service: paragraphs, "# headings" and "- lists", one a line. */
export function richText(text: string): Node {
  const blocks: Node[] = [];
  for (const line of text.split('\n').filter(Boolean)) {
    const item = /^- (.*)$/.exec(line);
    const heading = /^# (.*)$/.exec(line);
    if (item) {
      const entry = node('list-item', [node('paragraph', words(item[1]))]);
      const last = blocks.at(-1);
      // Neighbouring items share one list. Empty lines are gone by now, so they don't end it.
      if (last?.nodeType === 'unordered-list') last.content?.push(entry);
      else blocks.push(node('unordered-list', [entry]));
    } else blocks.push(heading ? node('heading-3', words(heading[1])) : node('paragraph', words(line)));
  }
  return node('document', blocks);
}
