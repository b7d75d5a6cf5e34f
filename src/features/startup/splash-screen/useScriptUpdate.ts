import { useReducer, useRef } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useSubscribeNetInfo } from '@/components/hooks/useSubscribeNetInfo';
import { scriptUpdates } from '@/platform/scriptUpdates';
import { INITIAL_UPDATE, needsConnection, type UpdateEvent, updateReducer } from './updateRules';

/** Looks for a newer script and installs it, starting over when a lost connection returns. */
export function useScriptUpdate() {
  const [update, dispatch] = useReducer(updateReducer, INITIAL_UPDATE);
  const isOnline = useRef(false);
  const latestCheck = useRef(0);

  function check() {
    const thisCheck = ++latestCheck.current;
    // A download that the lost connection cut off may report its error after the next one has begun.
    const report = (event: UpdateEvent) => thisCheck === latestCheck.current && dispatch(event);
    report({ type: 'checkStarted' });
    void scriptUpdates.sync({
      onStatus: (status) => report({ type: 'report', status, isOnline: isOnline.current }),
      onProgress: (progress) => report({ type: 'progress', progress }),
    });
  }

  useSubscribeNetInfo(({ isInternetReachable }) => {
    const wasOnline = isOnline.current;
    isOnline.current = isInternetReachable === true;
    if (isOnline.current === wasOnline || !needsConnection(update)) return;
    if (isOnline.current) check();
    else dispatch({ type: 'connectionLost' });
  });
  useOnMount(check);

  return { update, checkAgain: check };
}
