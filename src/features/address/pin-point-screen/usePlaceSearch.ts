/*
 * Keeps the text and results of a debounced place search, and accepts an answer only if its text
 * is still the latest one typed.
 */
import { useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { type PlaceResult, searchPlaces } from './placeSearch';

export function usePlaceSearch() {
  const [text, setText] = useState('');
  const [results, setResults] = useState<PlaceResult[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef('');

  const searchSoon = useDebounce(async (wanted: string) => {
    const found = await searchPlaces(wanted).catch(() => undefined);
    if (wanted !== latest.current) return;
    setHasFailed(!found);
    // A failed search leaves the list as it was.
    if (found) setResults(found);
  });
  useOnReturn(hasFailed ? () => searchSoon(latest.current) : undefined);

  function changeText(next: string) {
    latest.current = next;
    setText(next);
    if (next) return searchSoon(next);
    // Stops a search that is still waiting; one already under way fails the comparison with
    // `latest`.
    searchSoon.cancel();
    setResults([]);
  }

  // The results stay, so the last list shows again on the next focus.
  return { text, results, changeText, clearTextOnly: () => setText('') };
}
