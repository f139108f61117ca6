/*
 * Pins down when a product's information opens a modal page and when its single action runs
 * without one. The hook gets a bare mock for navigation, and each test compares the page names and
 * params that reach `navigate`.
 */
import { ProductInfo } from '../../models/SDKModels';
import { useNavigationHelper } from './useNavigationHelper';

const list = { label: 'Countries', type: 'list', value: { title: 'Countries', text: 'Call', items: ['Fiji'] } };

/**
 * Returns the recorded calls, each as `[page, params]`.
 */
function openInfo(record: object, hidePrimary = false) {
  const navigate = jest.fn();
  // biome-ignore lint/correctness/useHookAtTopLevel: it holds no state
  const { navigateInfoModalPage } = useNavigationHelper({ navigate } as never);
  navigateInfoModalPage(ProductInfo.Construct(record as never), null, hidePrimary);
  return navigate.mock.calls;
}

test('a lone action runs at once, and its list gets a close control', () => {
  expect(openInfo({ actions: [list] })).toEqual([
    ['DynamicListPage', { config: { title: 'Countries', text: 'Call', items: ['Fiji'], showCloseButton: true } }],
  ]);
});

test('a lone action with something to read or to buy around it opens the modal page', () => {
  const record = { title: 'Call overseas', text: 'From {{price}} a month', primaryButton: 'Add', actions: [list] };
  const [[page, { config }]] = openInfo(record);
  expect(page).toBe('DynamicModalPage');
  // The placeholder is filled from an empty object, so it vanishes and the spaces on both sides of
  // it remain: "From  a month" has two.
  expect(config).toMatchObject({ title: 'Call overseas', subtitle: 'From  a month', primaryButton: 'Add' });
  // Hiding the primary button only clears it in the config; the modal still opens.
  expect(openInfo(record, true)[0][1].config.primaryButton).toBeNull();
});
