/*
 * Checks how `getData` reads the custom data and the kind of swap from a link's raw parameters.
 */
import { getData } from './linkData';

// Only a parsed object replaces the text. As a number the twenty digits would be rounded, being
// far past 2^53, and `0012` isn't valid JSON, so both stay text.
test.each([
  ['{"planId": 1, "code": "TREE"}', { planId: 1, code: 'TREE' }],
  ['{“planId”: 1, “code”: “TREE”}', { planId: 1, code: 'TREE' }],
  ['90071992547409931234', '90071992547409931234'],
  ['0012', '0012'],
  ['true', 'true'],
  ['a-token', 'a-token'],
  [{ tags: ['sim'] }, { tags: ['sim'] }],
])('custom data %j reads as %j', (tarvel_app_custom_data, tarvelAppCustomData) => {
  expect(getData({ tarvel_app_custom_data })).toEqual({ tarvelAppCustomData });
});

test('the kind of swap comes alone or along, and without either there is nothing', () => {
  expect(getData({ journey_type: 'esim_esim' })).toEqual({ journeyType: 'esim_esim' });
  expect(getData({ tarvel_app_custom_data: 'token', journey_type: 'esim_esim' })).toEqual({
    tarvelAppCustomData: 'token',
    journeyType: 'esim_esim',
  });
  expect(getData({ tarvel_app_screen_name: 'TabHome' })).toBeNull();
});
