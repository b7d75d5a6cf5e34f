import { useDebounce } from '@/components/hooks/useDebounce';
import { useGetAddresses } from '@/features/address/addressViewModels';
import { useAddressSheets } from '@/features/address/sheets/useAddressSheets';
import { useErrorToast } from '@/features/address/useErrorToast';
import { GetMemberAddressDocument } from '@/graphql/generated/operations';
import type { MemberAddress } from '@/navigation/params/address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { theme } from '@/theme/theme';
import { useAddressBook } from './useAddressBook';

const primaryFirst = (addresses: MemberAddress[] = []) => [
  ...addresses.filter(({ isPrimary }) => isPrimary),
  ...addresses.filter(({ isPrimary }) => !isPrimary),
];

export function usePinPointAddressBook() {
  const navigation = useAppNavigation();
  const { toast, showError } = useErrorToast();
  const closeSheetsSoon = useDebounce((): void => sheets.settle(), theme.time.long);
  const [request, list] = useGetAddresses({ onSuccess: () => closeSheetsSoon(), onError: showError });
  const reload = () => request();
  const sheets = useAddressSheets({ list, onError: showError });
  const { whenCurrent, ...book } = useAddressBook({
    query: GetMemberAddressDocument,
    list,
    reload,
    toast,
    isBusy: sheets.isBusy,
  });

  return {
    ...book,
    addresses: primaryFirst(list.data),
    isLoading: list.loading !== false,
    sheets,
    toast,
    edit: (address: MemberAddress) =>
      whenCurrent(() => navigation.navigate('AddressScreen', { type: 'edit', address })),
  };
}
