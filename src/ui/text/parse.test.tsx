/*
 * Feeds small hand-made documents to `parse` and checks what is drawn. The helpers build the
 * nodes: `text` makes a run with its marks, and `node` wraps other nodes. Tests that need a file
 * or a link add a `data` field to such a node.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { contentFileURL } from '../../models/content/contentFileURL';
import { parse } from './parse';

/**
 * The cast lets a test pass null where the type asks for a string.
 */
const text = (value: string | null, ...marks: string[]) => ({
  nodeType: 'text',
  value: value as string,
  marks: marks.map((type) => ({ type })),
});
const node = (nodeType: string, ...content: object[]) => ({ nodeType, content: content as any[] });

test('replaces the first find of each run, whatever signs the new text has', async () => {
  // "$&" in a plain replacement string would insert the found text again, so it must come out as
  // written. The second price in the first run stays, while the bold run gets a replacement of its
  // own.
  const document = node('document', node('paragraph', text('{{price}} and {{price}}'), text('{{price}} more', 'bold')));
  await render(<View>{parse(document, { from: '{{price}}', to: '$25$&' })}</View>);
  expect(screen.getByText('$25$& and {{price}}')).toBeTruthy();
  expect(screen.getByText('$25$& more')).toBeTruthy();
});

test('an absent value is no text, and an unknown kind of node draws what it holds', async () => {
  const document = node('document', node('paragraph', text(null)), node('aside', text('kept')));
  await render(<View>{parse(document)}</View>);
  expect(screen.queryByText('null')).toBeNull();
  expect(screen.getByText('kept')).toBeTruthy();
});

test('a picture of unknown size still has a height, and one without a file is not drawn', async () => {
  const asset = (file?: object) => ({
    ...node('embedded-asset-block'),
    data: { target: { fields: { title: 'Map', file } } },
  });
  // Half as high as wide, so the expected 204 means a drawn width of 408. The picture without
  // details gets 229.5, which is 9/16 of the same width.
  const image = { width: 1200, height: 600 };
  await render(
    <View>
      {parse(node('document', asset({ url: '//x/a.png', details: { image } }), asset({ url: '//x/b.png' }), asset()))}
      <Text>end</Text>
    </View>,
  );
  // Styles may be nested lists, so they are flattened, and the last one holds the height. Two
  // results also show that the asset without a file was left out.
  const heights = screen.getAllByLabelText('Map').map(({ props }) => [props.style].flat(9).at(-1).height);
  // In the window of tests, which is wide, the app is drawn in a column of 480.
  expect(heights).toEqual([204, 229.5]);
});

test('a link to a file leads there, and to one that is missing it is plain text', async () => {
  // Without `fields` the target is there but empty, as for the link called "Gone".
  const link = (words: string, fields?: object) => ({
    ...node('asset-hyperlink', text(words)),
    data: { target: { fields } },
  });
  const paragraph = node('paragraph', link('Summary', { file: { url: '//x/a.pdf' } }), link('Gone'));
  await render(<View>{parse(node('document', paragraph))}</View>);
  const links = screen.getAllByRole('link').map(({ props }) => props.href);
  expect(links).toEqual([contentFileURL('//x/a.pdf')]);
  expect(screen.getByText('Gone')).toBeTruthy();
});

test('an entry whose text is not written yet draws nothing', async () => {
  await render(<View testID="empty">{parse(undefined)}</View>);
  // Null rather than an empty wrapper, so the parent has no child at all.
  expect(screen.getByTestId('empty').props.children).toBeNull();
});
