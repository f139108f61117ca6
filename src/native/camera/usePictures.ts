import type { CameraPictureOptions, CameraView } from 'expo-camera';
import { useRef } from 'react';

/**
 * Takes pictures. Whoever asks a phone's camera before it is ready never gets an answer, and a full phone answers without
 * a file: here both fail, so that the next try can succeed.
 */
export function usePictures() {
  const ref = useRef<CameraView>(null);
  const isReady = useRef(false);

  const takePicture: CameraView['takePictureAsync'] = async (options?: CameraPictureOptions): Promise<any> => {
    const picture = isReady.current ? await ref.current?.takePictureAsync(options) : undefined;
    if (!picture || !(options?.pictureRef || picture.uri)) throw new Error('The camera gave no picture');
    return picture;
  };
  const onCameraReady = () => {
    isReady.current = true;
  };
  return { camera: { ref, onCameraReady }, takePicture };
}
