/*
 * Feeds single navigation actions to `reportNavigation` and compares the keys that it raises,
 * written as key and route.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { Actioner, keyDefs } from '../base/Actioner';
import { reportNavigation } from './reportNavigation';

const raised: string[] = [];
for (const key of [keyDefs.NAVIGATE, keyDefs.POP]) {
  Actioner.addListener(key, ({ actionKey, routeName }) => raised.push(`${actionKey.label} ${routeName}`));
}

// The two `goBack` rows differ only in `source`: with one the step counts as a POP, without one
// nothing is raised.
test.each([
  ['a page that opens', CommonActions.navigate('TabHome'), ['NAVIGATE TabHome']],
  ['a page that closes itself', { ...CommonActions.goBack(), source: 'ProfilePage-1' }, ['POP TabHome']],
  ['a page that is closed from outside', StackActions.pop(), ['POP TabHome']],
  ["the phone's back button", CommonActions.goBack(), []],
  ['changed parameters', CommonActions.setParams({}), []],
])('%s', (_, action, keys) => {
  // The listeners are added once and write to this same array for each row, so the keys of the row
  // before have to go.
  raised.length = 0;
  reportNavigation('TabHome', [action]);
  expect(raised).toEqual(keys);
});
