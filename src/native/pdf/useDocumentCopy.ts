import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfProps } from './types';

type Copy = { path: string; remove(): unknown };

/**
 * Loads a document, and gives the path of its copy on this phone. The copy is removed when its page closes, also if it
 * comes only then, since it tells about the customer.
 */
export function useDocumentCopy(props: PdfProps, load: (from: PdfProps) => Promise<Copy>) {
  const [path, setPath] = useState<string>();
  const loadFrom = useEffectEvent((url: string) => load({ ...props, url }));
  const fail = useEffectEvent(props.onError);
  useEffect(() => {
    let isOpen = true;
    const copy = loadFrom(props.url);
    copy.then(
      (loaded) => isOpen && setPath(loaded.path),
      (error) => isOpen && fail(error),
    );
    return () => {
      isOpen = false;
      copy.then(
        ({ remove }) => remove(),
        () => {},
      );
    };
  }, [props.url]);
  return path;
}
