import { act, renderHook } from '@testing-library/react-native';
import { LegalTypeEnum, Success } from '../../models/SDKModels';
import type { Client } from '../Client';
import { useLegalContentDataProvider } from './useLegalContentDataProvider';

const { PRIVACY, SPEED } = LegalTypeEnum;

test('a text never shows under the name of another', async () => {
  const replies: Record<string, (text: object) => void> = {};
  const getLegalContent = (key: LegalTypeEnum) =>
    new Promise((resolve) => {
      replies[key] = (text) => resolve(Success(text));
    });
  const client = { getLegalContent } as unknown as Client;
  const { result, rerender } = await renderHook(
    ({ key }: { key: LegalTypeEnum }) => useLegalContentDataProvider(client, key),
    {
      initialProps: { key: PRIVACY },
    },
  );
  await rerender({ key: SPEED });
  await act(async () => replies[SPEED]({ headline: 'Speed' }));
  await act(async () => replies[PRIVACY]({ headline: 'Privacy' }));
  expect(result.current).toEqual({ legalContent: { headline: 'Speed' }, isLoading: false, hasError: false });
  await rerender({ key: PRIVACY });
  expect(result.current).toEqual({ legalContent: null, isLoading: true, hasError: false });
});
