import { useState } from 'react';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { translate } from '@/i18n/translator';

/** For a page that did not load: opens it anew, in a new web view, on request or when the customer comes back. */
export function useReopening(onReopen?: () => void) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);

  function reopen() {
    setHasFailed(false);
    setAttempt(attempt + 1);
    onReopen?.();
  }
  useOnReturn(hasFailed ? reopen : undefined);

  return {
    /** The web view's key. */
    attempt,
    /** For the web view. A page that the customer goes back to takes the failed one's place. */
    reports: { onLoadStart: () => setHasFailed(false), onError: (_reason: string) => setHasFailed(true) },
    failure: hasFailed ? { message: translate('error.no_internet'), onRetry: reopen } : undefined,
  };
}
