/*
 * Checks when the scan sheet reports an error for a camera that is not granted. The sheet is
 * rendered, then told that it is up, and only then may the answer count.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import * as links from '../../../native/links';
import type { PermissionStatus } from '../../../native/permissions/types';
import { CardScanSheet } from './CardScanSheet';

/**
 * Jest lets a mock factory use outer variables only if their names begin with "mock". It is read
 * at each request, so a test can set it first.
 */
let mockStatus: PermissionStatus;
jest.mock('../../../native/permissions', () => ({ requestPermission: async () => mockStatus }));

const onError = jest.fn();
async function open(status: PermissionStatus) {
  mockStatus = status;
  onError.mockClear();
  await render(<CardScanSheet onNumber={() => {}} onError={onError} />);
  expect(onError).not.toHaveBeenCalled();
  // Stands for the end of the slide: it runs the modal's `onShow`.
  await fireEvent(screen.getByLabelText('Scan your card'), 'show');
}

test('a refused camera closes its sheet only when that has slid in: iPhones ignore it before', async () => {
  await open('denied');
  expect(onError).toHaveBeenCalledTimes(1);
});

test('where only the settings can allow the camera, the sheet stays and leads there', async () => {
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue();
  await open('blocked');
  expect(onError).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('link'));
  expect(onError).toHaveBeenCalledTimes(1);
  expect(openSettings).toHaveBeenCalled();
});
