/*
 * Shows the phone's back camera and takes photos small enough to send. A photo passes from
 * `takePicture`, which throws if there is none, to `shrink`, which returns it as base64 text.
 */
import { CameraView, type PictureRef } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { useImperativeHandle } from 'react';
import { deletePicture } from '../deletePicture';
import type { CameraProps, Photo } from './types';
import { usePictures } from './usePictures';

const WIDTH = 1000;

async function shrink(photo: PictureRef): Promise<Photo> {
  // Only the width is given, so the height follows: 3000 by 2000 becomes 1000 by 667.
  const context = ImageManipulator.manipulate(photo).resize({ width: WIDTH });
  try {
    const picture = await context.renderAsync();
    const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.4, base64: true });
    // Saving writes a file even when only the base64 is wanted. From here on `uri` is just a name.
    await deletePicture(saved.uri);
    return { uri: saved.uri, base64: saved.base64 ?? '', isWide: saved.width > saved.height };
  } finally {
    // Both hold the whole photo in memory.
    context.release();
    photo.release();
  }
}

export function Camera({ ref, style, onBarcode }: CameraProps) {
  const { camera, takePicture } = usePictures();
  // With `pictureRef` the full photo stays in memory instead of going to a file, which is why
  // `shrink` has to release it.
  useImperativeHandle(ref, () => ({ takePhoto: async () => shrink(await takePicture({ pictureRef: true })) }));
  return (
    <CameraView
      {...camera}
      style={style}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['code128', 'code39', 'itf14'] }}
      onBarcodeScanned={onBarcode && (({ data }) => onBarcode(data))}
    />
  );
}
