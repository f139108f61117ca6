import { Platform, Share } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { Files, Pdf } from './types';

async function shareCopy({ path, fileName }: Pdf) {
  if (!path) throw new Error('The document is not loaded yet');
  const { dirs, cp, unlink } = BlobUtil.fs;
  const named = `${dirs.CacheDir}/${fileName}`; // the sheet offers to save it under the name that the file has
  await unlink(named).catch(() => {});
  await cp(path, named);
  await Share.share({ url: `file://${encodeURI(named)}` });
}

async function download({ url, headers, fileName }: Pdf) {
  const addAndroidDownloads = {
    useDownloadManager: true,
    notification: true,
    path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${fileName}`,
    mime: 'application/pdf',
    description: `${fileName} successfully downloaded.`,
  };
  await BlobUtil.config({ fileCache: true, addAndroidDownloads }).fetch('GET', url, headers);
}

export const savePdf: Files['savePdf'] = Platform.OS === 'ios' ? shareCopy : download;
