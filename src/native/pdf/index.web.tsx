import { useEffect, useEffectEvent, useState } from 'react';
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
  const show = useEffectEvent((loaded: string) => {
    setPath(loaded);
    props.onLoad(loaded);
  });
  const fail = useEffectEvent(props.onError);
  const fetchFrom = useEffectEvent((url: string) => load({ ...props, url }));
  useEffect(() => {
    let isOpen = true;
    fetchFrom(props.url).then(
      (loaded) => isOpen && show(loaded),
      (error) => isOpen && fail(error),
    );
    return () => {
      isOpen = false;
    };
  }, [props.url]);
  if (!path) return <ActivityIndicator style={{ flex: 1 }} />;
  return <iframe title="Document" src={path} style={{ border: 0, flex: 1, width: '100%' }} />;
}
