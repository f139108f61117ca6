/*
 * Checks that the padding under the form follows the keyboard on Android. Keyboard events are sent
 * by hand, and the wrapper's padding is read after each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';

const paddingOf = () => StyleSheet.flatten(screen.getByTestId('form').parent!.props.style).paddingBottom;
const tell = (event: string, screenY: number) =>
  act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenX: 0, screenY, width: 390, height: 0 } }));

test('on Android nothing stays of the keyboard once it has closed', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await render(
    <KeyboardAvoidingView offset={70}>
      <Text testID="form">Form</Text>
    </KeyboardAvoidingView>,
  );
  const layout = { x: 0, y: 0, width: 390, height: 774 };
  // The wrapper must know its own layout before a keyboard event: 774 - (544 - 70) gives the 300
  // below.
  await fireEvent(screen.getByTestId('form').parent!, 'layout', { nativeEvent: { layout }, persist() {} });
  for (let times = 0; times < 2; times += 1) {
    await tell('keyboardDidShow', 544);
    expect(paddingOf()).toBe(300);
    // Measured against this edge, 774 - (796 - 70) would leave 48.
    await tell('keyboardDidHide', 796); // the height of the screen without its bars
    expect(paddingOf()).toBe(0);
  }
});
