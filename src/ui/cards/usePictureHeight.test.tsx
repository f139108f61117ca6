/*
 * Checks that the hook ignores late answers for display, skips pictures without a width, and
 * remembers what it has measured. A fake `Image` lets the test choose the order in which pictures
 * load.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePictureHeight } from './usePictureHeight';

/** Pictures of a browser that load when they are told to. */
const pictures: Record<string, Picture> = {};
/**
 * Setting `src` only files the picture under its address; nothing loads until `load` calls
 * `onload`.
 */
class Picture {
  onload?(): void;
  set src(url: string) {
    pictures[url] = this;
  }
}
const load = (url: string, naturalWidth: number, naturalHeight: number) =>
  act(async () => Object.assign(pictures[url], { naturalWidth, naturalHeight }).onload?.());

test('the height follows the picture that is shown now, and is there at once the next time', async () => {
  Object.assign(globalThis, { Image: Picture });
  const hook = await renderHook(({ url }: { url: string }) => usePictureHeight(url, 360, 162), {
    initialProps: { url: 'first' },
  });
  expect(hook.result.current).toBe(162);
  await hook.rerender({ url: 'second' });
  await load('second', 1200, 600);
  await load('first', 100, 100); // late, of the picture before
  // 360 wide at 600 / 1200 gives 180.
  expect(hook.result.current).toBe(180);
  await hook.rerender({ url: 'empty' });
  await load('empty', 0, 0);
  // A width of 0 gives no proportion, so the former height stays.
  expect(hook.result.current).toBe(180);
  const next = await renderHook(() => usePictureHeight('second', 180, 162));
  // The stored proportion 0.5 times the new width of 180, with no load in between.
  expect(next.result.current).toBe(90); // measured before
});
