import Pdf from 'react-native-pdf';
import type { PdfProps } from './types';

export const PdfView = ({ url, headers, onLoad, onError }: PdfProps) => (
  <Pdf
    source={{ uri: url, headers }}
    trustAllCerts={false} // the headers carry the customer's token
    onLoadComplete={(_, path) => onLoad(path)}
    onError={onError}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
