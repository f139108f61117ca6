/*
 * Presses the options of the real component while logging out and the alert are mocked, and checks
 * what is stored and how often the customer is logged out.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppConfig } from '../base/AppConfig';
import { localStorageService as storage } from '../client/localStorageService';
import { showAlert } from '../native/alert';
import { logOut } from './logOut';
import { RadioButtonGroupEnvironment } from './RadioButtonGroupEnvironment';

jest.mock('./logOut', () => ({ logOut: jest.fn(async () => {}) }));
jest.mock('../native/alert/index.web', () => ({ showAlert: jest.fn() }));
// The component took hold of this options object when it was imported, so the entry is changed in
// place; a new object would go unnoticed.
AppConfig.debug.networkHeadersOptions.MODEL = ['-', 'blue'];

test('another environment brings its first header, and the customer logs out; the one that is ticked changes nothing', async () => {
  const keepEnvironment = jest.spyOn(storage, 'setEnvironment');
  const keepHeader = jest.spyOn(storage, 'setNetworkHeader');
  await render(<RadioButtonGroupEnvironment />);
  const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

  await choose('PRODUCTION');
  expect(keepEnvironment).not.toHaveBeenCalled();

  await choose('MODEL');
  // The alert is the last step of the chain, so once it has shown, storing and logging out are
  // done as well.
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(keepEnvironment).toHaveBeenCalledWith('MODEL');
  expect(keepHeader).toHaveBeenCalledWith('-');
  expect(logOut).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('radio', { name: '-' })).toBeChecked();
});
