/*
 * Checks both wordings of a plan against the same product, built from its data fields.
 */
import { PlanProduct } from '../../../models/SDKModels';
import { dataOf, planHeadline } from './planWords';

// The columns are the amount, its words, the expected size and the expected headline. Without an
// amount or words the size falls back on the name.
test.each([
  ['50', '50 gigs', '50GB', '50GB mobile plan'],
  ['Unlimited', 'Endless', 'Endless', 'Unlimited data mobile plan'],
  ['Plenty', 'Plenty of data', 'Plenty of data', 'Plenty of data mobile plan'],
  [undefined, undefined, 'Calls and texts', ''],
])('data "%s" reads well', (dataInclusion, dataInclusionText, size, headline) => {
  const appUserData = { productSummary: { dataInclusion, dataInclusionText } };
  const product = PlanProduct.Construct({ name: 'Calls and texts', appUserData });
  expect([dataOf(product), planHeadline(product)]).toEqual([size, headline]);
});
