import { fireEvent, render, screen } from '@testing-library/react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { TabBar } from './TabBar';

// Listeners belong to the shared `Actioner` and would otherwise outlive the test.
afterEach(Actioner.removeAllListener);

test('each press is reported before its tab opens, also that of the open tab; only the impact tab counts as a visit', async () => {
  const log: string[] = [];
  Actioner.addListener(keyDefs.TAB_BAR_NAVIGATE, ({ action_bar_click }) => log.push(`bar ${action_bar_click}`));
  Actioner.addListener(keyDefs.PAGE_VISIT, ({ pageName }) => log.push(`visit ${pageName}`));
  // The index stays 0, as `navigate` only writes to the log. Home is therefore still the open tab
  // when it is pressed after Impact.
  const navigation = { getState: () => ({ index: 0 }), navigate: (name: string) => log.push(`open ${name}`) };
  await render(<TabBar navigation={navigation as never} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Home');
  for (const name of ['Impact', 'Home']) await fireEvent.press(screen.getByRole('tab', { name }));
  expect(log).toEqual(['bar Impact', 'visit Impact Page', 'open TabImpact', 'bar Home', 'open TabHome']);
});
