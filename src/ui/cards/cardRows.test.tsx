/*
 * Renders the rows and cards and checks what a press does, what gets reported, and what assistive
 * technology can reach. The handler `act` and a listener for click reports write to the same
 * `log`, so one comparison covers both whether they ran and in which order. The last tests look at
 * drawing instead: an amount of 0, and the gaps between a card's items.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { CardFooter } from './CardFooter';
import { CardLineItem } from './CardLineItem';
import { CardOption } from './CardOption';
import { CardTodoItem } from './CardTodoItem';
import { CardWithItems } from './CardWithItems';

let log: string[];
/**
 * Reads `log` when called, so it writes to the array of the running test although the tables below
 * are built beforehand.
 */
const act = () => log.push('action');

beforeEach(() => {
  log = [];
  Actioner.addListener(keyDefs.CTA_CLICK, ({ cta_text }) => log.push(`report ${cta_text}`));
});
// Without this the listeners would pile up, and a later test would log each report more than once.
afterEach(Actioner.removeAllListener);

// Name of the case, the row, and the expected log in order. An empty log means that the press
// reached neither the handler nor the report.
test.each<[string, ReactElement, string[]]>([
  ['a field', <CardLineItem key="" title="First name" label="Ada" onPress={act} />, ['action', 'report First name']],
  ['a row without a title', <CardLineItem key="" label="12 Harbour Street" onPress={act} />, ['action', 'report ']],
  ['a disabled row', <CardLineItem key="" title="First name" label="Ada" isDisabled onPress={act} />, []],
  [
    'an info glyph',
    <CardLineItem key="" label="40GB" onSeeMorePress={act} />,
    ['report 40GB', 'action', 'report touchable-action-wrapper'],
  ],
  [
    'a remove button',
    <CardLineItem key="" testID="idd" label="Calls" isRemovable onRemovePress={act} />,
    ['action', 'report idd-remove-container'],
  ],
  [
    'a step whose turn it is',
    <CardTodoItem key="" label="Verify" extraLabel="0412 345 678" statusBadge="!" isActive onPress={act} />,
    ['report Verify', 'action', 'report Verify!'],
  ],
  ['a step without a label', <CardTodoItem key="" testID="id" isActive onPress={act} />, ['action', 'report id']],
  ['a step under way', <CardTodoItem key="" label="Verify" isActive isLoading onPress={act} />, []],
  ['the end of a card', <CardFooter key="" label="Pay" amount="$5" onPress={act} />, ['action', 'report Pay$5']],
])('%s reports its press', async (_, row, expected) => {
  await render(row);
  // getByRole fails unless there is exactly one button, so the disabled row and the step under way
  // must still show one, even though pressing it does nothing.
  await fireEvent.press(screen.getByRole('button'));
  expect(log).toEqual(expected);
});

// Without ctaText the report joins title, text and button label with nothing in between; with it,
// that text takes their place.
test.each([
  ['what the card says', undefined, 'report HomeSydneyEDIT'],
  ["a fixed text for the customer's own data", 'Home', 'report Home'],
])('a choice card reports %s', async (_, ctaText, expected) => {
  const card = <CardOption title="Home" text="Sydney" buttonLabel="EDIT" smallButton ctaText={ctaText} onPress={act} />;
  await render(card);
  // The press on the text travels up to the card's own handler. The second press hits the inner
  // button, which reports its own label; the card must not report again, or the log would have
  // more than four entries.
  await fireEvent.press(screen.getByText('Sydney'));
  await fireEvent.press(screen.getByRole('button'));
  expect(log).toEqual(['action', expected, 'action', 'report EDIT']);
});

test('a step whose turn has not come is no button', async () => {
  await render(<CardTodoItem label="Activate" onPress={act} />);
  // queryByRole gives null where getByRole would throw, so absence can be checked.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('cardTodoItem')).toBeDisabled();
});

test('screen readers reach the info glyph of a row that can itself be pressed', async () => {
  await render(<CardLineItem label="eSIM" onPress={() => {}} onSeeMorePress={act} />);
  // The first button is the row itself. Its "more" action has to run onSeeMorePress; the row's own
  // onPress logs nothing, so "action" can come only from the glyph's handler.
  await fireEvent(screen.getAllByRole('button')[0], 'accessibilityAction', { nativeEvent: { actionName: 'more' } });
  expect(log).toEqual(['report eSIM', 'action']);
});

test('an amount of nothing is still an amount', async () => {
  await render(<CardLineItem label="eSIM" amount={0} />);
  expect(screen.getByText('0')).toBeTruthy();
});

// The expected gaps are the bottom margins of the boxes drawn: 10 below an item that another
// follows, none below the last. An empty list gets no box, yet "a" before it keeps its 10.
test.each([
  ['absent items leave no gap', ['a', false, null, '', 'b'], [10, undefined]],
  ['a list is one item', [['a', 'b'], 'c'], [10, undefined]],
  ['an empty list draws nothing and keeps its place', ['a', []], [10]],
])('%s', async (_, items, gaps) => {
  // Absent items are passed on as they are (false, null or an empty text), so that CardWithItems
  // itself has to skip them.
  const draw = (item: (typeof items)[number]) =>
    Array.isArray(item) ? item.map((text) => <Text key={text}>{text}</Text>) : item && <Text>{item}</Text>;
  await render(<CardWithItems>{items.map(draw)}</CardWithItems>);
  const boxes = screen.getByTestId('card-with-items').children as any[];
  expect(boxes.map(({ props }) => StyleSheet.flatten(props.style).marginBottom)).toEqual(gaps);
});
