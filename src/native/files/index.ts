import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { Files } from './types';

export const download: Files['download'] = async (url, headers, fileName) => {
  const { DocumentDir, DownloadDir } = BlobUtil.fs.dirs;
  const path = `${Platform.OS === 'android' ? DownloadDir : DocumentDir}/${fileName}`;
  const addAndroidDownloads = {
    useDownloadManager: true,
    notification: true,
    path,
    title: fileName,
    mime: 'application/pdf',
  };
  const config = Platform.OS === 'android' ? { addAndroidDownloads } : { path };
  const reply = await BlobUtil.config(config).fetch('GET', url, headers);
  const { status } = reply.info();
  if (status >= 400) throw new Error(`The file could not be fetched (${status})`);
  return reply.path();
};
