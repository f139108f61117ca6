import { Platform, Share } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { soon } from '../soon';
import type { Files, Pdf } from './types';

const { fs, MediaCollection, android } = BlobUtil;
const mime = 'application/pdf';

/** The sheet offers to save a file under the name that it has. The copy lies beside the first one, and goes with it. */
async function shareCopy({ path, fileName }: Pdf) {
  const named = path.replace(/[^/]+$/, () => fileName);
  const remove = () => fs.unlink(named).catch(() => {});
  await remove();
  await fs.cp(path, named);
  await soon(Share.share({ url: `file://${encodeURI(named)}` }).finally(remove));
}

async function addToDownloads({ path, fileName }: Pdf) {
  const saved = `${fs.dirs.LegacyDownloadDir}/${fileName}`;
  if (Number(Platform.Version) >= 29) {
    // From Android 10 on, apps reach the folder through its collection alone.
    await MediaCollection.copyToMediaStore({ name: fileName, parentFolder: '', mimeType: mime }, 'Download', path);
  } else {
    await fs.unlink(saved).catch(() => {});
    await fs.cp(path, saved);
  }
  const description = `${fileName} successfully downloaded.`;
  const notice = { title: fileName, description, mime, path: saved, showNotification: true };
  await android.addCompleteDownload(notice).catch(() => {}); // the file is there, with or without a notice
}

export const savePdf: Files['savePdf'] = Platform.OS === 'ios' ? shareCopy : addToDownloads;
