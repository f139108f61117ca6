import { act, renderHook } from '@testing-library/react-native';
import { Failure, LegalTypeEnum, type Result, Success } from '../../models/SDKModels';
import type { Client } from '../Client';
import { RootContext, RootContextProvider } from '../RootContext';
import { useLegalContentDataProvider } from './useLegalContentDataProvider';

const { PRIVACY, SPEED } = LegalTypeEnum;

test('a text never shows under the name of another', async () => {
  const replies: Record<string, (text: object) => void> = {};
  const getLegalContent = (key: LegalTypeEnum) =>
    new Promise((resolve) => {
      // Keeps the resolver of each request under its key, which lets the test answer in any order.
      replies[key] = (text) => resolve(Success(text));
    });
  const client = { getLegalContent } as unknown as Client;
  const { result, rerender } = await renderHook(
    ({ key }: { key: LegalTypeEnum }) => useLegalContentDataProvider(client, key),
    { initialProps: { key: PRIVACY }, wrapper: RootContextProvider },
  );
  await rerender({ key: SPEED });
  await act(async () => replies[SPEED]({ headline: 'Speed' }));
  // The first request is answered last. By then it is no longer the newest, so its text is
  // dropped.
  await act(async () => replies[PRIVACY]({ headline: 'Privacy' }));
  expect(result.current).toEqual({ legalContent: { headline: 'Speed' }, isLoading: false, hasError: false });
  // Nothing was kept for this key, so the hook shows it as loading at once, and not the speed
  // text.
  await rerender({ key: PRIVACY });
  expect(result.current).toEqual({ legalContent: null, isLoading: true, hasError: false });
});

test('a text that failed with the connection loads when that is back, and stays when it is lost again', async () => {
  const answering = (result: Result<object, unknown> | Promise<never>) =>
    ({ getLegalContent: async () => result }) as unknown as Client;
  let client = answering(Failure());
  const { result } = await renderHook(() => useLegalContentDataProvider(client, PRIVACY), {
    wrapper: RootContextProvider,
  });
  expect(result.current).toMatchObject({ legalContent: null, hasError: true });
  const connect = (isConnected: boolean, next: Client) =>
    act(async () => {
      // Has to come before the state change: that causes the render in which the hook reads this
      // variable.
      client = next;
      RootContext.setState({ isConnected });
    });
  await connect(false, answering(Failure()));
  await connect(true, answering(Success({ headline: 'Privacy' })));
  expect(result.current).toEqual({ legalContent: { headline: 'Privacy' }, isLoading: false, hasError: false });
  // The reload never ends here, which shows that a text already held stays visible and isn't
  // marked as loading meanwhile.
  await connect(false, answering(new Promise(() => {})));
  expect(result.current).toMatchObject({ legalContent: { headline: 'Privacy' }, isLoading: false });
});
