import { useEffect } from 'react';
import { useSubscribeNetInfo } from '@/components/hooks/useSubscribeNetInfo';
import { isJwtExpired } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';

interface Options {
  isFocused: boolean;
  showError(message: string | undefined): void;
}

/** Tells of a lost connection and a refused sign-in. */
export function useHomeAlerts({ isFocused, showError }: Options): void {
  useSubscribeNetInfo(({ isConnected }) => {
    if (isConnected === false) showError(translate('error.no_internet'));
  });

  const refusal = useAppSelector(({ login, profile }) =>
    profile.payload.data === null && isJwtExpired(login) ? login.error : null,
  );
  useEffect(() => {
    if (refusal && isFocused) showError(refusal.message);
  }, [refusal, isFocused, showError]);
}
