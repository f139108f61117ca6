/*
 * Checks which addresses count as links, and that a link's parameters come through unchanged.
 */
import { readLink } from './readLink';

const app = 'https://preview.example/app/';

// "?gallery" and a screen name left empty both read as empty text, which isn't enough for a link.
test.each([
  ['', false],
  ['?gallery', false],
  ['?tarvel_app_screen_name=', false],
  ['?tarvel_app_screen_name=TabHome', true],
])('an address with the query "%s" counts as a link: %s', (query, isLink) => {
  expect(readLink(app + query).params).toMatchObject({ '+clicked_branch_link': isLink, '+match_guaranteed': isLink });
});

test('a link hands on its data as text, and its flags can be set', () => {
  const data = '{"planId":1,"code":"A+B"}';
  // Writes the plus in "A+B" as "%2B"; a bare one would be read back as a space.
  const query = new URLSearchParams({
    tarvel_app_screen_name: 'BuyPlanSummaryPage',
    tarvel_app_custom_data: data,
    '+match_guaranteed': '',
  });
  // The query's own empty flag replaces the true that the screen name gave it.
  expect(readLink(`${app}?${query}`).params).toEqual({
    tarvel_app_screen_name: 'BuyPlanSummaryPage',
    tarvel_app_custom_data: data,
    '+clicked_branch_link': true,
    '+match_guaranteed': '',
  });
});
