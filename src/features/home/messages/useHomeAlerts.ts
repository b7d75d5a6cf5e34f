import { type RefObject, useEffect } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useSubscribeNetInfo } from '@/components/hooks/useSubscribeNetInfo';
import { isJwtExpired } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { showAlertTokenExpired } from '@/features/member/alertPresets';
import { useCheckRefreshTokenExpired } from '@/features/member/useCheckRefreshTokenExpired';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';

interface Options {
  dialog: RefObject<MessageDialogHandle | null>;
  isFocused: boolean;
  showError(message: string | undefined): void;
}

/** Tells of a lost connection and a lost session. */
export function useHomeAlerts({ dialog, isFocused, showError }: Options): void {
  const navigation = useAppNavigation();

  useSubscribeNetInfo(({ isConnected }) => {
    if (isConnected === false) showError(translate('error.no_internet'));
  });

  useCheckRefreshTokenExpired('BERANDA', () => showAlertTokenExpired(dialog, navigation));

  const refusal = useAppSelector(({ login, profile }) =>
    profile.payload.data === null && isJwtExpired(login) ? login.error : null,
  );
  useEffect(() => {
    if (refusal && isFocused) showError(refusal.message);
  }, [refusal, isFocused, showError]);
}
