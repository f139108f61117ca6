import { useEffect, useState } from 'react';
import type { PdfProps } from './types';

export function PdfView({ url, headers, onLoad, onError }: PdfProps) {
  const [file, setFile] = useState<string>();
  useEffect(() => {
    let isOpen = true;
    fetch(url, { headers })
      .then((reply) => (reply.ok ? reply.blob() : Promise.reject(new Error(`Status ${reply.status}`))))
      .then((blob) => {
        if (!isOpen) return;
        const path = URL.createObjectURL(blob);
        setFile(path);
        onLoad(path);
      })
      .catch((error) => isOpen && onError(error));
    return () => {
      isOpen = false;
    };
  }, [url]);
  return file ? <iframe title="Document" src={file} style={{ border: 0, flex: 1, width: '100%' }} /> : null;
}
