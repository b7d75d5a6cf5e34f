import { useCallback, useState } from 'react';

/** Gives `[height, onMessage]` for a web view that grows to the height that `POST_HEIGHT_SCRIPT` reports. */
export function useContentHeight(defaultHeight: number) {
  const [height, setHeight] = useState(defaultHeight);
  const onMessage = useCallback((message: string) => {
    const reported = Number.parseInt(message, 10);
    if (reported > 0) setHeight(reported);
  }, []);
  return [height, onMessage] as const;
}
