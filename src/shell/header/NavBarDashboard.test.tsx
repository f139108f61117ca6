/*
 * Renders the dashboard header with different page params and checks which cell is in view and
 * which controls can be reached there. The header is wrapped in FreshContextProvider on each
 * render. Cells out of view are hidden from accessibility, and the queries rely on that to tell
 * them from the one in front.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { AppNavigation } from '../../base/routeParams';
import { FreshContextProvider } from '../../stores/chat/FreshContext';
import { NavBarDashboard } from './NavBarDashboard';

const navigation = { goBack: jest.fn(), navigate: jest.fn() };
const header = (params: object | undefined, isFirstPage = false) => (
  <FreshContextProvider>
    <NavBarDashboard params={params} isFirstPage={isFirstPage} navigation={navigation as unknown as AppNavigation} />
  </FreshContextProvider>
);
/** What the customer sees and can reach. */
const inView = (cell: string) => {
  // Looking up the cell by its test ID already fails when that cell is hidden.
  const { queryByRole, queryByText } = within(screen.getByTestId(`bar-dashboard-${cell}`));
  // The result follows this fixed order, not the order on screen, so the title cell gives back
  // before title although it renders them the other way round.
  return [queryByRole('button', { name: 'Back' }), queryByRole('button', { name: 'Help' }), queryByText('Billing info')]
    .map((element, i) => element && ['back', 'help', 'title'][i])
    .filter(Boolean);
};

test.each([
  ['a tab', undefined, true, 'help', ['help']],
  ['a page without a title', {}, false, 'help', ['back', 'help']],
  ['a page with a title', { navbarTitle: 'Billing info' }, false, 'title', ['back', 'title']],
  ['a page with an empty title', { navbarTitle: '' }, false, 'title', ['back', 'help']],
  ['a plan change', { navToEditPlanPage: true }, false, 'Home', ['back']],
])('%s', async (_, params, isFirstPage, cell, controls) => {
  await render(header(params, isFirstPage));
  expect(inView(cell)).toEqual(controls);
  for (const other of ['Home', 'help', 'title'].filter((name) => name !== cell)) {
    // A cell counts as absent both when it isn't rendered, as Home without a plan change, and when
    // it is merely hidden.
    expect(screen.queryByTestId(`bar-dashboard-${other}`)).toBeNull();
  }
});

test('a title stays while it slides away; the way back from a plan change leads to the plans', async () => {
  await render(header({ navbarTitle: 'Billing info' }));
  await screen.rerender(header({ navToEditPlanPage: true }));
  // The title cell is hidden by now, so the query has to include hidden elements to find the text
  // kept from the page before.
  expect(screen.getByText('Billing info', { includeHiddenElements: true })).toBeTruthy();
  // Hidden cells may hold a back button too; the role query skips them and finds the one beside
  // the logo.
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.navigate).toHaveBeenCalledWith('UpgradePlanPage');
});
