/*
 * Runs the startup sequence behind the splash screen. The update state from useScriptUpdate drives
 * everything: any answer lifts the phone's launch screen, an up-to-date script starts the timer
 * that leads on, and the other outcomes wait for the sheet's button. Leaving goes through moveOn,
 * which picks the next screen from the branch group.
 */
import { useEffect, useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useTimeout } from '@/components/hooks/useTimeout';
import { useBranchContext } from '@/core/branch/AppProvider';
import { storedBranchGroupId } from '@/core/branch/branchStorage';
import { useAppSelector } from '@/core/store/hooks';
import { usePrefetchedHome } from '@/features/home/usePrefetchedHome';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { device } from '@/platform/device';
import { launchScreen } from '@/platform/launchScreen';
import { scriptUpdates } from '@/platform/scriptUpdates';
import { hasAnswer, sheetFor } from './updateRules';
import { useScriptUpdate } from './useScriptUpdate';

const SPLASH_MS = 2000;
/**
 * Zero is still a delay here; null is what stands for no restart wanted.
 */
const RESTART_DELAY_MS = device.os === 'android' ? 2000 : 0;

export function useSplashScreen() {
  const navigation = useAppNavigation();
  const { setSelectedGroupId } = useBranchContext();
  const nearestGroupId = useAppSelector((state) => state.closestLocation.closest?.group_id);
  const { update, checkAgain } = useScriptUpdate();
  const [isRestarting, setIsRestarting] = useState(false);
  const toast = useRef<AlertMessageHandle>(null);

  // A stored group wins over the nearest one. With nothing stored and a nearest group, that group
  // is selected and the tabs open; with neither, onboarding opens.
  async function moveOn() {
    const storedGroupId = await storedBranchGroupId.read();
    if (storedGroupId === null && nearestGroupId) setSelectedGroupId(nearestGroupId);
    if (storedGroupId || nearestGroupId) navigation.replace('TabBarScreen');
    else navigation.replace('OnboardingScreen');
  }

  async function announceNewScript() {
    if (!(await scriptUpdates.isFirstRun())) return;
    toast.current?.showAlert({
      imageType: 'Success',
      message: translate('update_code_push.message_success'),
    });
  }

  // Follows the order of sheetFor, so the press matches the sheet on screen: installed restarts,
  // no connection checks again, and a failed install goes on with the present script.
  function pressSheetButton() {
    if (update.installed) setIsRestarting(true);
    else if (update.status === 'NO_INTERNET') checkAgain();
    else void moveOn();
  }

  const isAnswered = hasAnswer(update);
  // Handed back from the mount callback as its cleanup, so it has to see the isAnswered of the
  // last render, not that of the first.
  const hideIfStillShown = useLatestCallback(() => {
    if (!isAnswered) launchScreen.hide();
  });
  useEffect(() => {
    if (isAnswered) launchScreen.hide();
  }, [isAnswered]);

  // A link can close this screen before the check has answered.
  useOnMount(() => hideIfStillShown);
  useOnMount(() => void announceNewScript());
  usePrefetchedHome(Boolean(update.upToDate));
  // Only an up-to-date script moves on by itself, after 2000 ms.
  useTimeout(moveOn, update.upToDate ? SPLASH_MS : null);
  // If the restart fails, the new script still runs at the next start.
  useTimeout(() => scriptUpdates.restart().catch(moveOn), isRestarting ? RESTART_DELAY_MS : null);

  return { update, sheet: sheetFor(update), isRestarting, toast, pressSheetButton };
}
