import BlobUtil from 'react-native-blob-util';

/** Cards and identity documents must not stay behind in the phone's memory. */
export const deletePicture = (uri: string) => BlobUtil.fs.unlink(uri.replace('file://', '')).catch(() => {});
