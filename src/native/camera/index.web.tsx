import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { CameraProps, Photo } from './types';

const WIDTH = 1000;

async function shrink(file: File): Promise<Photo> {
  const picture = await createImageBitmap(file);
  const canvas = document.createElement('canvas');
  canvas.width = WIDTH;
  canvas.height = Math.round((picture.height * WIDTH) / picture.width);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const [, base64] = canvas.toDataURL('image/jpeg', 0.4).split(',');
  return { uri: URL.createObjectURL(file), base64 };
}

/** In the browser a barcode is typed and a photo is chosen from the files. */
export function Camera({ ref, style, onBarcode }: CameraProps) {
  const chooser = useRef<HTMLInputElement>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: () =>
      new Promise((resolve, reject) => {
        const input = chooser.current!;
        input.onchange = () => (input.files?.[0] ? resolve(shrink(input.files[0])) : reject(new Error('No file')));
        input.oncancel = () => reject(new Error('No file'));
        input.click();
      }),
  }));
  return (
    <View style={[styles.camera, style]}>
      {onBarcode && (
        <TextInput
          testID="camera-barcode"
          placeholder="Type a barcode, then press Enter"
          placeholderTextColor="#bbb"
          onSubmitEditing={({ nativeEvent }) => onBarcode(nativeEvent.text)}
          style={styles.field}
        />
      )}
      <input ref={chooser} data-testid="camera-file" type="file" accept="image/*" style={{ display: 'none' }} />
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { backgroundColor: '#333', alignItems: 'center', justifyContent: 'center' },
  field: { color: '#fff', borderBottomWidth: 1, borderColor: '#fff', padding: 8, width: 260, textAlign: 'center' },
});
