/*
 * Renders the form page in each variant and lists which of its buttons and links appear. Each row
 * gives the props and the names expected, which are looked up by test ID or by text.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FreshContextProvider } from '../../stores/chat/FreshContext';
import { ComponentLayout, type ComponentLayoutProps } from './ComponentLayout';

/**
 * The buy flow's footer reads the current route, so one has to be provided. Empty params leave its
 * header position at 0.
 */
const route = { key: 'page', name: 'page', params: {} };
const custom = <Text>Custom</Text>;

// The change and buy variants leave out a custom button even when they are given one.
test.each<[string, ComponentLayoutProps, string[]]>([
  ['an ordinary page', {}, ['next']],
  ['with a button of its own too', { customButton: custom }, ['next', 'custom']],
  ['with only its own button', { showButton: false, customButton: custom }, ['custom']],
  ['an identity page', { variant: 'verifyIdFlow', customButton: custom }, ['next', 'custom']],
  ['a change page', { variant: 'changeFlow', customButton: custom }, []],
  ['a buy page', { variant: 'buyFlow', customButton: custom }, ['footer']],
  ['a buy page without a button', { variant: 'buyFlow', showButton: false }, ['help']],
])('%s shows its buttons', async (_, props, expected) => {
  await render(
    <NavigationRouteContext.Provider value={route}>
      <FreshContextProvider>
        <ComponentLayout testID="page" buttonLabel="Next" {...props} />
      </FreshContextProvider>
    </NavigationRouteContext.Provider>,
  );
  // The footer shows the help link beside its button too, so "help" counts only where no "Next" is
  // drawn, that is, where the link has taken the button's place.
  const shown = {
    next: screen.queryByTestId('page-nextButton'),
    footer: screen.queryByTestId('buyFlowFooter-button'),
    help: !screen.queryByText('Next') && screen.queryByText('Need help?'),
    custom: screen.queryByText('Custom'),
  };
  // Names come out in the key order of `shown`, so the expected lists must keep that order: "next"
  // before "custom".
  expect(Object.keys(shown).filter((name) => shown[name as keyof typeof shown])).toEqual(expected);
});
