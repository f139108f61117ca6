/*
 * Checks that useDocumentCopy removes its copy exactly once, whether loading ends before or after
 * the page closes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDocumentCopy } from './useDocumentCopy';

const props = { url: 'https://api.example/invoice', headers: {}, onLoad: () => {}, onError: () => {} };

test.each([
  ['was shown', true],
  ['comes only when its page has closed', false],
])('the copy of a document is removed after it %s', async (_, isShown) => {
  const remove = jest.fn();
  // Lets the test decide when the copy arrives.
  let arrive = () => {};
  const loading = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const { result, unmount } = await renderHook(() =>
    useDocumentCopy(props, () => loading.then(() => ({ path: '/cache/document.pdf', remove }))),
  );
  if (isShown) await act(async () => arrive());
  expect(result.current).toBe(isShown ? '/cache/document.pdf' : undefined);
  expect(remove).not.toHaveBeenCalled();
  await unmount();
  // In the first case the promise is settled already and this changes nothing; in the second the
  // copy comes only now.
  await act(async () => arrive());
  expect(remove).toHaveBeenCalledTimes(1);
});
