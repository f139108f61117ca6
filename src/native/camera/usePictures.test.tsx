import { renderHook } from '@testing-library/react-native';
import type { CameraView } from 'expo-camera';
import { usePictures } from './usePictures';

test.each([
  ['is asked too early', false, () => new Promise(() => {}), undefined],
  ['belongs to a full phone', true, async () => ({ width: 3000, height: 2000 }), undefined],
  ['is ready', true, async () => ({ uri: 'file:///photo.jpg' }), 'file:///photo.jpg'],
])('a camera that %s answers', async (_, isReady, takePictureAsync, uri) => {
  const { camera, takePicture } = (await renderHook(usePictures)).result.current;
  camera.ref.current = { takePictureAsync } as unknown as CameraView;
  if (isReady) camera.onCameraReady();
  expect(await takePicture().catch(() => undefined)).toBe(uri);
});
