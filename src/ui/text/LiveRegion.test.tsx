import { render } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { LiveRegion } from './LiveRegion';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation(() => {});
const said = () => announce.mock.calls.splice(0).map(([text]) => text);

test.each([
  { role: undefined, atFirst: [] },
  { role: 'alert' as const, atFirst: ['$45 today then $50'] },
])('iPhones are told to say what is new: $role', async ({ role, atFirst }) => {
  const region = (...texts: string[]) => (
    <LiveRegion role={role}>
      {texts.map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </LiveRegion>
  );
  const { rerender } = await render(region('$45 today', 'then $50'));
  expect(said()).toEqual(atFirst);
  await rerender(region('$45 today', 'then $50'));
  await rerender(region('Refused'));
  await rerender(region());
  await rerender(region('Refused')); // once more, after another try
  expect(said()).toEqual(['Refused', 'Refused']);
});
