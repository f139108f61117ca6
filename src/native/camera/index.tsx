import { CameraView } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { useImperativeHandle, useRef } from 'react';
import { deletePicture } from '../deletePicture';
import type { CameraProps, Photo } from './types';

const WIDTH = 1000;

async function shrink(uri: string): Promise<Photo> {
  try {
    const picture = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync();
    const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.4, base64: true });
    await deletePicture(saved.uri);
    return { uri: saved.uri, base64: saved.base64 ?? '' };
  } finally {
    await deletePicture(uri);
  }
}

export function Camera({ ref, style, onBarcode }: CameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await camera.current?.takePictureAsync();
      if (!photo) throw new Error('The camera gave no photo');
      return shrink(photo.uri);
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={style}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['code128', 'code39', 'ean13', 'itf14', 'qr'] }}
      onBarcodeScanned={onBarcode && (({ data }) => onBarcode(data))}
    />
  );
}
