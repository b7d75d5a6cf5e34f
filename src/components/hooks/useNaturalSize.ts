import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** A remote picture's own size. The last known size stays while a new link loads, and when it fails. */
export function useNaturalSize(uri: string | null | undefined) {
  const [size, setSize] = useState<{ width: number; height: number }>();

  useEffect(() => {
    if (!uri) return undefined;
    let isWanted = true;
    Image.getSize(
      uri,
      (width, height) => isWanted && setSize({ width, height }),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  return size;
}
