/*
 * Checks that `takePicture` hands on a usable picture and fails in the other cases.
 */
import { renderHook } from '@testing-library/react-native';
import type { CameraView } from 'expo-camera';
import { usePictures } from './usePictures';

/**
 * A picture without a `uri`, which will do only when `pictureRef` was asked for.
 */
const size = { width: 3000, height: 2000 };
const file = { uri: 'file:///photo.jpg' };

// The first answer never settles, so that row would time out if the camera were asked before it is
// ready.
test.each([
  ['is asked too early', false, {}, new Promise(() => {}), undefined],
  ['belongs to a full phone', true, {}, size, undefined],
  ['is ready', true, {}, file, file],
  ['belongs to a full phone, and is asked for no file,', true, { pictureRef: true }, size, size],
])('a camera that %s answers', async (_, isReady, options, answer, picture) => {
  const { camera, takePicture } = (await renderHook(usePictures)).result.current;
  camera.ref.current = { takePictureAsync: async () => answer } as unknown as CameraView;
  if (isReady) camera.onCameraReady();
  // A failure becomes undefined, so one comparison serves all rows.
  expect(await takePicture(options).catch(() => undefined)).toBe(picture);
});
