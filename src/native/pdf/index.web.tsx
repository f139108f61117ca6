import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import type { PdfProps } from './types';

async function load({ url, headers }: PdfProps) {
  const reply = await fetch(url, { headers, cache: 'no-store' });
  if (!reply.ok) throw new Error(`The document could not be fetched (${reply.status})`);
  return URL.createObjectURL(await reply.blob());
}

/** The first page of a document; browsers bring a viewer for the whole of it. */
export function PdfView(props: PdfProps) {
  const [path, setPath] = useState<string>();
  useEffect(() => {
    let isOpen = true;
    load(props).then(
      (loaded) => {
        if (!isOpen) return;
        setPath(loaded);
        props.onLoad(loaded);
      },
      (error) => isOpen && props.onError(error),
    );
    return () => {
      isOpen = false;
    };
  }, [props.url]);
  if (!path) return <ActivityIndicator style={{ flex: 1 }} />;
  return <iframe title="Document" src={path} style={{ border: 0, flex: 1, width: '100%' }} />;
}
