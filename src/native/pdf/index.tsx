import { ActivityIndicator } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import type { PdfProps } from './types';
import { useDocumentCopy } from './useDocumentCopy';

const { fs } = BlobUtil;
const inCache = (name: string) => `${fs.dirs.CacheDir}/${name}`;

/** Invoices, and the camera's pictures of cards and IDs, stay behind when the phone ends the app while it uses them. */
export const removeLeftCopies = () =>
  Promise.all(['documents', 'Camera', 'ImageManipulator'].map((name) => fs.unlink(inCache(name)).catch(() => {})));

/** The viewer could load the document itself, but then its copy would stay. */
async function load({ url, headers }: PdfProps) {
  const path = inCache(`documents/${Date.now()}.pdf`);
  const remove = () => fs.unlink(path).catch(() => {});
  try {
    const { respInfo } = await BlobUtil.config({ path }).fetch('GET', url, headers);
    if (respInfo.status !== 200) throw new Error(`The document could not be fetched (${respInfo.status})`);
    return { path, remove };
  } catch (error) {
    await remove();
    throw error;
  }
}

/** The first page of a document. */
export function PdfView(props: PdfProps) {
  const path = useDocumentCopy(props, load);
  if (!path) return <ActivityIndicator style={{ flex: 1 }} />;
  return (
    <Pdf
      source={{ uri: `file://${path}` }}
      singlePage
      onLoadComplete={() => props.onLoad(path)}
      onError={props.onError}
      style={{ flex: 1, backgroundColor: 'transparent' }}
    />
  );
}
