import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { CameraHandle, CameraProps, Photo } from './types';

const readFile = (file: File) =>
  new Promise<Photo>((resolve) => {
    const reader = new FileReader();
    reader.onload = () => {
      const uri = String(reader.result);
      resolve({ uri, base64: uri.slice(uri.indexOf(',') + 1) });
    };
    reader.readAsDataURL(file);
  });

/** In the browser a barcode is typed and a photo is chosen from the files. */
export function Camera({ ref, style, onBarcode }: CameraProps & { ref?: Ref<CameraHandle> }) {
  const chooser = useRef<HTMLInputElement>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: () =>
      new Promise((resolve, reject) => {
        const input = chooser.current!;
        input.onchange = () => (input.files?.[0] ? resolve(readFile(input.files[0])) : reject(new Error('No file')));
        input.oncancel = () => reject(new Error('cancelled'));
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
