import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { storage } from '@/platform/storage';

const ANSWERED_KEY = 'VERIFY_PHONE_NUMBER';

/** The reminder is due until it has been answered once on this install, and not while that cannot be read. */
export function useVerifyPhoneNumber() {
  const [showVerifyPhoneNumber, setShowVerifyPhoneNumber] = useState(false);

  useOnMount(() => {
    storage.getItem(ANSWERED_KEY).then(
      (answered) => setShowVerifyPhoneNumber(!answered),
      () => {},
    );
  });

  const closeVerifyPhoneNumber = () => {
    setShowVerifyPhoneNumber(false);
    void storage.setItem(ANSWERED_KEY, 'true');
  };
  return [closeVerifyPhoneNumber, { showVerifyPhoneNumber }] as const;
}
