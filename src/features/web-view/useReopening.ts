import { useState } from 'react';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { translate } from '@/i18n/translator';

/** For a page that did not load: opens it anew, in a new web view, on request or when the customer comes back. */
export function useReopening(onReopen?: () => void) {
  const [attempt, setAttempt] = useState(0);
  const [problem, setProblem] = useState<string>();

  function reopen() {
    setProblem(undefined);
    setAttempt(attempt + 1);
    onReopen?.();
  }
  useOnReturn(problem === undefined ? undefined : reopen);

  return {
    /** The web view's key. */
    attempt,
    /** For the web view. */
    reports: { onError: (_reason: string) => setProblem(translate('error.no_internet')) },
    /** For a page that is missing for another reason, in words for the customer; without any, they have left it. */
    setProblem,
    failure: problem === undefined ? undefined : { message: problem, onRetry: reopen },
    reopen,
  };
}
