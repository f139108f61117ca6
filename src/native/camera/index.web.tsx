/*
 * Takes photos from the browser's live picture, or from a chosen file while there is none.
 * `BrowserCamera` fills the `video` element, which `takePhoto` and `useBarcodes` read as well.
 * Photos from either source go through `shrink`.
 */
import { useImperativeHandle, useRef } from 'react';
import { BrowserCamera } from './BrowserCamera';
import type { CameraProps, Photo } from './types';
import { useBarcodes } from './useBarcodes';

const WIDTH = 1000;

function shrink(picture: CanvasImageSource, width: number, height: number): Photo {
  const canvas = document.createElement('canvas');
  canvas.width = WIDTH;
  // Keeps the proportions: 1920 by 1080 becomes 1000 by 563, rounded from 562.5.
  canvas.height = Math.round((height * WIDTH) / width);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const data = canvas.toDataURL('image/jpeg', 0.4);
  // The data URL has its type before the comma and the base64 after it. No file is written, so
  // `uri` is only a made-up name.
  return { uri: `photo-${Date.now()}.jpg`, base64: data.split(',')[1], isWide: width > height };
}

const chooseFile = (input: HTMLInputElement) =>
  new Promise<File>((resolve, reject) => {
    input.value = ''; // the same file may be chosen again
    // Assigned rather than added, so the handlers of an earlier call are replaced and don't pile
    // up. Closing the chooser without a file rejects, so `takePhoto` fails instead of waiting.
    input.onchange = () => (input.files?.[0] ? resolve(input.files[0]) : reject(new Error('No file')));
    input.oncancel = () => reject(new Error('No file'));
    input.click();
  });

/** Where the browser has no camera, a photo is chosen from the files. A barcode can always be typed. */
export function Camera({ ref, style, onBarcode }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const chooser = useRef<HTMLInputElement>(null);
  useBarcodes(video, onBarcode);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const live = video.current;
      // The width is 0 until the stream shows its first picture, and stays 0 when the camera is
      // refused.
      if (live?.videoWidth) return shrink(live, live.videoWidth, live.videoHeight);
      // Nothing is awaited before the chooser's click, since browsers open one only in answer to a
      // recent press.
      const picture = await createImageBitmap(await chooseFile(chooser.current!));
      return shrink(picture, picture.width, picture.height);
    },
  }));
  const field = onBarcode && {
    testID: 'camera-barcode',
    placeholder: 'Type a barcode, then press Enter',
    onSubmit: onBarcode,
  };
  return (
    <>
      <BrowserCamera video={video} style={style} field={field} />
      <input ref={chooser} data-testid="camera-file" type="file" accept="image/*" style={{ display: 'none' }} />
    </>
  );
}
