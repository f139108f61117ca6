/*
 * Turns typed text into address suggestions in two steps. The first effect copies the text into
 * `search` once it has stayed unchanged for 300 ms. The second looks `search` up, or clears the
 * list when it is too short.
 */
import { useEffect, useState } from 'react';
import { newestOnly } from '../../../base/newestOnly';
import { currentClient } from '../../../client/currentClient';
import type { AddressSuggestion } from '../../../models/SDKModels';

const PAUSE = 300;
export const MIN_LENGTH = 4;

/** What the look-up service finds for the typed text, once the customer pauses. Null: nothing was looked for. */
export function useSuggestions(typed: string) {
  // Starts with the text itself, so a prefilled address is looked up without the pause.
  const [search, setSearch] = useState(typed);
  const [suggestions, setSuggestions] = useState<AddressSuggestion[] | null>(null);
  const [isBusy, setIsBusy] = useState(false);
  const [requests] = useState(newestOnly);

  useEffect(() => {
    const timer = setTimeout(() => setSearch(typed), PAUSE);
    return () => clearTimeout(timer);
  }, [typed]);

  useEffect(() => {
    const isNewest = requests.start();
    async function find() {
      setIsBusy(true);
      const result = await currentClient().getAddressSuggestions(search);
      // An overtaken answer must not touch the state: busy mark and list belong to the newer
      // search.
      if (!isNewest()) return;
      setIsBusy(false);
      setSuggestions(result.isOk() ? result.getSuccess() : []);
    }
    if (search.length >= MIN_LENGTH) void find();
    else {
      setIsBusy(false);
      setSuggestions(null);
    }
    return requests.drop;
  }, [search, requests]);

  return { search, suggestions, isBusy };
}
