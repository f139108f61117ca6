import { useEffect, useEffectEvent, useState } from 'react';
import { newestOnly } from '../../base/newestOnly';
import type { Client } from '../Client';
import type { Outcome } from '../Outcome';
import { useRootContext } from '../RootContext';

type Load<Content> = {
  key: string;
  content: Content | null;
  /** Not while there is a text to show. */
  isLoading: boolean;
  hasError: boolean;
};

/** Loads one text of the content service, and reloads for another key or client. It never returns another key's text. */
export function useContent<Key extends string, Content>(
  client: Client,
  key: Key,
  request: (client: Client, key: Key) => Outcome<Content>,
) {
  useRootContext((root) => root.isConnected); // a new client alone causes no re-render
  const [requests] = useState(newestOnly);
  const [load, setLoad] = useState<Load<Content>>({ key, content: null, isLoading: false, hasError: false });
  const ofThisKey = load.key === key ? load : { key, content: null, isLoading: true, hasError: false };

  const ask = useEffectEvent(request);
  useEffect(() => {
    const isNewest = requests.start();
    setLoad((held) => {
      const content = held.key === key ? held.content : null;
      return { key, content, isLoading: !content, hasError: false };
    });
    ask(client, key).then((result) => {
      if (!isNewest()) return;
      setLoad((before) => ({
        key,
        content: result.isOk() ? (result.getSuccess() ?? null) : before.content,
        isLoading: false,
        hasError: !result.isOk(),
      }));
    });
    return requests.drop;
  }, [client, key, requests]);

  return ofThisKey;
}
