/*
 * Lays the user's recent heart presses over the watched states by SKU id. Presses made here and
 * changes reported through useOnWatchedChange end up in the same record, and a signed-in press
 * also starts the add or remove request, whose outcome is told in the toast.
 */
import { type RefObject, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import {
  useAddToWatchlistSKU,
  useOnWatchedChange,
  useRemoveToWatchlistSKU,
} from '@/features/product/useWatchlistSku';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** The hearts pressed since the screen opened, by SKU id. Its own show at once; all win over later answers. */
export function useWatchlistMarks(toast: RefObject<AlertMessageHandle | null>) {
  const navigation = useAppNavigation();
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));
  const [marks, setMarks] = useState<Readonly<Record<string, boolean>>>({});
  // Builds on the held state, so two marks in one batch both survive: {a: true} followed by b off
  // gives {a: true, b: false}. An unwatched SKU is stored as false, which differs from one that
  // has no mark.
  const mark = (skuId: string, isWatched: boolean) => setMarks((held) => ({ ...held, [skuId]: isWatched }));
  useOnWatchedChange(mark);

  const [add] = useAddToWatchlistSKU({
    onSuccess: () =>
      toast.current?.showAlert({ imageType: 'Success', message: translate('watch_list.added') }),
    onError: (code, message) =>
      toast.current?.showAlert({
        imageType: code === GraphQLErrorCode.ValidationError ? 'InfoError' : undefined,
        message,
      }),
  });
  const [remove] = useRemoveToWatchlistSKU({
    onSuccess: () =>
      toast.current?.showAlert({ imageType: 'Success', message: translate('watch_list.deleted') }),
    onError: (_code, message) => toast.current?.showAlert({ message }),
  });

  const onWatchlistPress = useLatestCallback((isWatched: boolean, skuId: string) => {
    // Guests leave before the mark is set, so their heart does not change.
    if (!isSignedIn) return navigation.navigate('LoginScreen');
    // isWatched is the state wanted after the press, and it also picks the request below.
    mark(skuId, isWatched);
    if (isWatched) add(skuId);
    else remove(skuId);
  });

  return { marks, onWatchlistPress };
}
