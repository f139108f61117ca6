/*
 * Feeds resolveLinks one reply that holds a list of links, a link deep inside a text, a cycle and
 * a link without a target.
 */
import { resolveLinks } from './resolveLinks';

const link = (linkType: string, id: string) => ({ sys: { type: 'Link', linkType, id } });
const record = (type: string, id: string, fields: object) => ({ sys: { type, id }, fields });

test('links give way to what they lead to, also in lists and texts, and when entries link to each other', () => {
  const missing = link('Entry', 'unpublished');
  // The entry and the asset share the id story, so only a lookup by type and id finds both.
  const [page] = resolveLinks({
    items: [record('Entry', 'page', { modules: [link('Entry', 'story'), missing] })],
    includes: {
      Entry: [
        record('Entry', 'story', { text: { data: { target: link('Asset', 'story') } }, page: link('Entry', 'page') }),
      ],
      Asset: [record('Asset', 'story', { title: 'Trees' })],
    },
  });
  const [story, other] = page.fields.modules;
  expect(story.fields.text.data.target.fields.title).toBe('Trees');
  expect(story.fields.page).toBe(page);
  expect(other).toEqual(missing);
});
