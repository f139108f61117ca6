import type { CameraPictureOptions, CameraView } from 'expo-camera';
import { useRef } from 'react';

/**
 * Takes pictures, and gives their addresses. Whoever asks a phone's camera before it is ready never gets an answer, and
 * a full phone answers without a picture: here both fail, so that the next try can succeed.
 */
export function usePictures() {
  const ref = useRef<CameraView>(null);
  const isReady = useRef(false);

  async function takePicture(options?: CameraPictureOptions) {
    const picture = isReady.current ? await ref.current?.takePictureAsync(options) : undefined;
    if (!picture?.uri) throw new Error('The camera gave no picture');
    return picture.uri;
  }
  const onCameraReady = () => {
    isReady.current = true;
  };
  return { camera: { ref, onCameraReady }, takePicture };
}
