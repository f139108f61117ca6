import { fireEvent, render, screen } from '@testing-library/react-native';
import { CardScanSheet } from './CardScanSheet';

jest.mock('../../../native/permissions', () => ({ requestPermission: async () => 'blocked' }));

test('a refused camera closes its sheet only when that has slid in: iPhones ignore it before', async () => {
  const onError = jest.fn();
  await render(<CardScanSheet onNumber={() => {}} onError={onError} />);
  expect(onError).not.toHaveBeenCalled();
  await fireEvent(screen.getByLabelText('Scan your card'), 'show');
  expect(onError).toHaveBeenCalledTimes(1);
});
