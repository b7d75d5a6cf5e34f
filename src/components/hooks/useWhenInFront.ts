import { useState } from 'react';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/**
 * Gives a function for what a late answer says or closes. It acts at once, or else when the customer is back on the
 * screen: the mailed link may have opened the next one on top, which would close as well.
 */
export function useWhenInFront() {
  const navigation = useAppNavigation();
  const [waiting, setWaiting] = useState<{ act(): void }>();
  function catchUp() {
    setWaiting(undefined);
    waiting?.act();
  }
  useOnReturn(waiting && catchUp);

  return (act: () => void) => {
    if (navigation.isFocused()) act();
    else setWaiting({ act });
  };
}
