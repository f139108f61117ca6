import { ActivityIndicator } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfProps } from './types';

/** The first page of a document. */
export const PdfView = ({ url, headers, onLoad, onError }: PdfProps) => (
  <Pdf
    source={{ uri: url, headers, cache: false }}
    singlePage
    trustAllCerts={false} // the headers carry the customer's token
    renderActivityIndicator={() => <ActivityIndicator />}
    onLoadComplete={(_, path) => onLoad(path)}
    onError={onError}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
