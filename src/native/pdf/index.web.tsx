import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator } from 'react-native';
import type { PdfProps } from './types';
import { useDocumentCopy } from './useDocumentCopy';

/** Browsers forget theirs by themselves. */
export const removeLeftCopies = async () => {};

async function load({ url, headers }: PdfProps) {
  const reply = await fetch(url, { headers, cache: 'no-store' });
  if (!reply.ok) throw new Error(`The document could not be fetched (${reply.status})`);
  const path = URL.createObjectURL(await reply.blob());
  return { path, remove: () => URL.revokeObjectURL(path) };
}

/** The first page of a document; browsers bring a viewer for the whole of it. */
export function PdfView(props: PdfProps) {
  const path = useDocumentCopy(props, load);
  const tell = useEffectEvent(props.onLoad);
  useEffect(() => {
    if (path) tell(path);
  }, [path]);
  if (!path) return <ActivityIndicator style={{ flex: 1 }} />;
  return <iframe title="Document" src={path} style={{ border: 0, flex: 1, width: '100%' }} />;
}
