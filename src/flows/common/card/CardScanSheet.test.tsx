import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { CardScanSheet } from './CardScanSheet';

jest.mock('../../../native/cardScanner', () => ({
  CardScanner: function Refused({ onError }: { onError(error: Error): void }) {
    mockEffect(() => onError(new Error('The camera is not allowed')), [onError]);
    return null;
  },
}));

test('a camera that fails at once closes its sheet only when that has slid in: iPhones ignore it before', async () => {
  const onError = jest.fn();
  await render(<CardScanSheet onNumber={() => {}} onError={onError} />);
  expect(onError).not.toHaveBeenCalled();
  await fireEvent(screen.getByLabelText('Scan your card'), 'show');
  expect(onError).toHaveBeenCalledTimes(1);
});
