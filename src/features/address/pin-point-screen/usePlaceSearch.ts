import { useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { type PlaceResult, searchPlaces } from './placeSearch';

export function usePlaceSearch() {
  const [text, setText] = useState('');
  const [results, setResults] = useState<PlaceResult[]>([]);
  const latest = useRef('');

  const searchSoon = useDebounce(async (wanted: string) => {
    // A failed search leaves the list as it was.
    const found = await searchPlaces(wanted).catch(() => undefined);
    if (found && wanted === latest.current) setResults(found);
  });

  function changeText(next: string) {
    latest.current = next;
    setText(next);
    if (next) return searchSoon(next);
    searchSoon.cancel();
    setResults([]);
  }

  return { text, results, changeText, clearTextOnly: () => setText('') };
}
