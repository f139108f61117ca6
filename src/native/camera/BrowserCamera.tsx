import { type RefObject, useEffect } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';

type Props = {
  /** The live picture; without a width while there is none. */
  video: RefObject<HTMLVideoElement | null>;
  style?: StyleProp<ViewStyle>;
  /** What the camera is to read can be typed as well. */
  field?: { testID: string; placeholder: string; onSubmit(text: string): void };
};

const wanted = { video: { facingMode: 'environment', width: { ideal: 1920 } } };

/** The browser's camera. Where there is none, or it isn't allowed, the picture stays dark. */
export function BrowserCamera({ video, style, field }: Props) {
  useEffect(() => {
    const element = video.current!;
    const opening = navigator.mediaDevices?.getUserMedia(wanted).catch(() => null);
    opening?.then((stream) => {
      element.srcObject = stream;
    });
    return () => {
      opening?.then((stream) => {
        for (const track of stream?.getTracks() ?? []) track.stop();
      });
    };
  }, [video]);

  return (
    <View style={[styles.camera, style]}>
      <video ref={video} autoPlay playsInline muted style={picture} />
      {field && (
        <TextInput
          testID={field.testID}
          placeholder={field.placeholder}
          placeholderTextColor="#ddd"
          onSubmitEditing={({ nativeEvent }) => field.onSubmit(nativeEvent.text)}
          style={styles.field}
        />
      )}
    </View>
  );
}

const picture = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
const styles = StyleSheet.create({
  camera: { backgroundColor: '#333', alignItems: 'center', justifyContent: 'center' },
  field: {
    position: 'relative', // above the picture
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    borderBottomWidth: 1,
    borderColor: '#fff',
    padding: 8,
    width: 260,
    textAlign: 'center',
  },
});
