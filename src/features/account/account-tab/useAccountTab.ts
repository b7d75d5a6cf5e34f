/*
 * Gathers the state and actions of the account tab into one object, whose type the menu takes as
 * its prop. Profile and session data come from the store, the PIN status from its own hook with a
 * local copy, and one modal value says which question is open. Routes that need a verified member
 * pass through openIfVerified. A confirmed logout moves the modal from 'logout' to 'leaving', and
 * the callback given to useLogout clears local data and opens the login.
 */
import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { CognitoVerifyActions } from '@/core/session/cognitoVerify';
import { LoginSelectors } from '@/core/session/login';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOpenShopPage } from '@/features/account/useOpenShopPage';
import { MemberPinStatus, useHavePin } from '@/features/member/pin/MemberPinStatus';
import { useCurrentAuthMemberPin } from '@/features/member/pin/useCurrentAuthMemberPin';
import { useDeleteLocalData } from '@/features/member/useDeleteLocalData';
import { useLogout } from '@/features/member/useLogout';
import { Feature } from '@/navigation/params/deposit';
import type { Destination } from '@/navigation/routes';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { ProfileActions } from '@/state/member/profile';
import { useNewsletter } from './useNewsletter';

export type AccountTab = ReturnType<typeof useAccountTab>;

export function useAccountTab() {
  const navigation = useAppNavigation<'AKUN'>();
  const dispatch = useAppDispatch();
  const { uri } = useRouteParams('AKUN');
  const user = useAppSelector((state) => state.profile.payload.data?.user);
  const isLoadingProfile = useAppSelector((state) => state.profile.isFetching);
  const isSignedIn = useAppSelector((state) => Boolean(LoginSelectors.getLoginToken(state)));
  // Known from the sign-in on, also when the profile did not load.
  const isVerified = useAppSelector(LoginSelectors.isUserVerified);
  const toastRef = useRef<AlertMessageHandle>(null);
  const [modal, setModal] = useState<'logout' | 'leaving' | 'verification'>();
  const closeModal = () => setModal(undefined);

  const [readPinStatus] = useCurrentAuthMemberPin();
  useFocus(() => isSignedIn && readPinStatus());
  const [, , { data: heldPinStatus }] = useHavePin();
  const latestPinStatus = heldPinStatus();
  // An expired one stays on show while it is read again.
  const [pinStatus, setPinStatus] = useState(latestPinStatus);
  // Set during render, so the new status shows without first painting the old one. The inequality
  // ends the repeated render, since both are equal after it, and an undefined latest status leaves
  // the copy alone.
  if (latestPinStatus && latestPinStatus !== pinStatus) setPinStatus(latestPinStatus);

  // The tab stays mounted from one member to the next.
  useOnChange(isSignedIn, () => {
    // The uri parameter wins over the profile's photo below, so one left behind would show the
    // previous member's picture to the next.
    navigation.setParams({ uri: undefined });
    closeModal();
    setPinStatus(undefined);
  });

  const refresh = usePullToRefresh(isLoadingProfile, () => {
    dispatch(ProfileActions.getProfileRequest());
    readPinStatus(true);
  });

  const deleteLocalData = useDeleteLocalData();
  const logout = useLogout(() => {
    deleteLocalData();
    // The home replaces this tab first and the login comes last, because the last one is where the
    // customer must end up.
    navigation.navigate('BERANDA');
    navigation.navigate('LoginScreen');
  });

  function openIfVerified(...destination: Destination) {
    // The loaded profile decides, even when it says false; the flag from the sign-in counts just
    // while the profile has no value. So false in the profile with true from the sign-in still
    // opens the modal.
    if (user?.is_verified ?? isVerified) navigation.navigate(...destination);
    else setModal('verification');
  }

  function openPin() {
    const onSuccessListener = (message: string) =>
      message && toastRef.current?.showAlert({ message, imageType: 'Success' });
    if (pinStatus === MemberPinStatus.Blocked) openIfVerified('DepositPinLockScreen', { onSuccessListener });
    else openIfVerified('DepositPinSetupScreen', { feature: Feature.UPDATE_PIN, onSuccessListener });
  }

  function startVerification() {
    closeModal();
    dispatch(CognitoVerifyActions.verifyRequest());
    navigation.navigate('EmailVerificationScreen', { targetScreen: 'AKUN' });
  }

  return {
    user,
    photo: uri?.source.uri ?? user?.uriPhoto,
    refresh,
    toastRef,

    hasPin: pinStatus === MemberPinStatus.Active || pinStatus === MemberPinStatus.Blocked,
    newsletter: useNewsletter(user, toastRef),
    openIfVerified,
    // Also for the unverified, whose code may have gone to a mistyped address.
    openProfile: () => navigation.navigate('EditProfileScreen'),
    openPin,
    openDeletion: () => navigation.navigate('DeleteAccountScreen'),
    openShopPage: useOpenShopPage(),

    modal,
    closeModal,
    askLogout: () => setModal('logout'),
    logout() {
      // It waits for the push token, and can no longer be called off.
      setModal('leaving');
      // A shorthand method does not bind its own name, so this calls the function from useLogout
      // above and not itself.
      logout();
    },
    startVerification,
  };
}
