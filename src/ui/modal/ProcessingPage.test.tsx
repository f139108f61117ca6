/*
 * Checks that `ProcessingPage` turns a rejected `work` into an answer with a button, so the
 * customer isn't held on the spinner.
 */
import { NavigationContext } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { FreshContextProvider } from '../../stores/chat/FreshContext';
import { ProcessingPage } from './ProcessingPage';

test('work that breaks off leaves nobody waiting', async () => {
  const navigation = { isFocused: () => true, addListener: () => () => {} };
  const work = () => Promise.reject(new Error('An odd reply'));
  await render(
    <NavigationContext.Provider value={navigation as never}>
      <FreshContextProvider>
        <ProcessingPage title="Processing" work={work} />
      </FreshContextProvider>
    </NavigationContext.Provider>,
  );
  // The answer is set only after the rejection is caught, so the query has to wait; "Ok" comes
  // from `unreadable`.
  expect(await screen.findByRole('button', { name: 'Ok' })).toBeTruthy();
});
