import type { DocumentNode } from '@apollo/client';
import { type RefObject, useLayoutEffect } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useOnMount } from '@/components/hooks/useOnMount';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import type { ViewModelState } from '@/core/view-model/ViewModel';
import { limitWarning, useAddressLimit } from '@/features/address/addressLimit';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useWhenCurrent } from './useWhenCurrent';

interface Options {
  query: DocumentNode;
  list: ViewModelState<readonly unknown[]>;
  reload: () => void;
  /** An address is being changed or deleted. */
  isBusy: boolean;
  toast: RefObject<AlertMessageHandle | null>;
}

/** What the address book does alike in both address modes. */
export function useAddressBook({ query, list, reload, isBusy, toast }: Options) {
  const { data, loading, error } = list;
  const navigation = useAppNavigation();
  const [whenCurrent, isWaiting] = useWhenCurrent(query, list, reload);
  const isFocused = useIsFocus();
  const limit = useAddressLimit();
  const warning = limitWarning(data?.length ?? 0, limit);

  useOnMount(reload);
  useLayoutEffect(() => {
    if (data && navigation.isFocused()) animateNextLayout();
  }, [data, navigation]);

  function add() {
    if (isWaiting) return;
    if (warning) return toast.current?.showAlert(warning);
    navigation.navigate('AddressScreen', { type: 'add', primary: data?.length === 0 });
  }

  return {
    limit,
    isFull: warning !== undefined,
    /** How many there are decides whether and how one is added. */
    canAdd: data !== undefined,
    add,
    whenCurrent,
    isWaiting,
    page: {
      isEmpty: !data?.length,
      error,
      onRetry: reload,
      onRefresh: reload,
      refreshing: isFocused && (isBusy || Boolean(loading)),
    },
  };
}
