/*
 * Checks what the modal does when its controls are pressed, and which controls it leaves out.
 * Navigation is replaced by a mock that writes to a shared log, and handlers made by note write to
 * the same log, so one array shows both what ran and in which order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FreshContextProvider } from '../../stores/chat/FreshContext';
import type { DynamicModalConfig } from '../../ui/modal/DynamicModalConfig';
import { DynamicModalPage } from './DynamicModalPage';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockLog: string[] = [];
let mockParams: { config: DynamicModalConfig; hideDismiss?: boolean };
jest.mock('../../base/routeParams', () => ({
  useAppNavigation: () => ({ goBack: () => mockLog.push('closed') }),
  useRouteParams: () => mockParams,
}));
beforeEach(() => {
  // Emptied in place, because the mock and the handlers write to this same array.
  mockLog.length = 0;
});

const note = (name: string) => () => void mockLog.push(name);
const primary = 'dynamic-modal-content-primary';
const secondary = 'dynamic-modal-content-secondary';
const close = 'nav-bar-modal-close';

test.each<[string, DynamicModalConfig, pressed: string, expected: string[]]>([
  ['a notice closes with its button', { title: 'Done', primaryButton: 'OK' }, primary, ['closed']],
  [
    'first the action, then it closes',
    { primaryButton: 'OK', onPrimaryAction: note('run') },
    primary,
    ['run', 'closed'],
  ],
  [
    'it stays where the action leads on',
    { primaryButton: 'OK', onPrimaryAction: note('run'), forcePop: false },
    primary,
    ['run'],
  ],
  ['the other way closes it', { secondaryButton: 'No', onSecondaryAction: note('no') }, secondary, ['no', 'closed']],
  ['a handler takes the place of closing', { onClose: note('left') }, close, ['left']],
  ['without one the control closes', {}, close, ['closed']],
])('%s', async (_, config, pressed, expected) => {
  // Set before rendering, since the mocked useRouteParams reads it while the page renders.
  mockParams = { config };
  await render(<DynamicModalPage />, { wrapper: FreshContextProvider });
  await fireEvent.press(screen.getByTestId(pressed));
  expect(mockLog).toEqual(expected);
});

test('what has no effect is not there', async () => {
  // A secondary button without an action is not drawn, and hideDismiss wins even over a given
  // onClose.
  mockParams = { config: { secondaryButton: 'No', onClose: note('left') }, hideDismiss: true };
  await render(<DynamicModalPage />, { wrapper: FreshContextProvider });
  for (const control of [primary, secondary, close]) expect(screen.queryByTestId(control)).toBeNull();
});
