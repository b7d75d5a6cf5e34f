/*
 * Works out the address of the order and drives the screens and sheets that change it. The feature
 * flag decides which of two lists, pinned or legacy, is loaded and used, while a dropship order
 * takes an address filled in on a form instead. Keys rather than addresses are held in state, so
 * each render looks the address up again in the newest list. After a save, reopenPicker and
 * settleSheets together bring the picker back once the list has settled.
 */
import { useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { IDInvoiceType } from '@/config/constants';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useIsBeingChanged } from '@/core/view-model/useIsBeingChanged';
import { useGetAddresses, useUserAddressViewModel } from '@/features/address/addressViewModels';
import { useAddressSheets } from '@/features/address/sheets/useAddressSheets';
import { needsAddress } from '@/features/orders/placing/invoiceTypes';
import {
  CurrentAuthenticatedMemberAddressDocument,
  GetMemberAddressDocument,
} from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import type { DropshipAddress, LegacyMemberAddress, MemberAddress } from '@/navigation/params/address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { theme } from '@/theme/theme';
import type { Purchase } from '../purchase';
import type { KeptChoices } from '../useKeptChoices';
import { addressKey, chosenAddress } from './chosenAddress';

/** The address that the order goes to, and the ways to change it. */
export function useCheckoutAddress(
  { invoiceType }: Purchase,
  { kept, keep }: KeptChoices,
  onError: (error: AppError) => void,
) {
  const navigation = useAppNavigation();
  const isPinPoint = FeatureFlags.pin_point_address;
  const isDropship = invoiceType === IDInvoiceType.DROPSHIP;
  const [chosenKey, setChosenKey] = useState<string>();
  // Remembers the address that is shown while nobody has chosen one. It ranks below chosenKey.
  const [shownKey, setShownKey] = useState<string>();
  const [dropshipAddress, setDropshipAddress] = useState(kept.dropshipAddress);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // Asks the next successful settling to open the picker again. It is a ref because the delayed
  // callback must read the newest value, and changing it needs no render.
  const reopensPicker = useRef(false);

  // This uses sheets, which is declared further down. That works because the callback runs only
  // after the render has assigned it.
  const settleSheets = useDebounce((hasList: boolean): void => {
    sheets.settle();
    // After a failed load the request stays set, so a later successful load, for example by a
    // retry, still reopens the picker.
    if (!hasList || !reopensPicker.current) return;
    reopensPicker.current = false;
    setIsPickerOpen(true);
  }, theme.time.long);

  const [loadLegacy, legacy] = useUserAddressViewModel();
  const [loadPinned, pinned] = useGetAddresses({
    onSuccess: () => settleSheets(true),
    onError: () => settleSheets(false),
  });
  const load = useLatestCallback(() => (isPinPoint ? loadPinned() : loadLegacy()));
  useOnMount(load);

  // While the list is loading, the load's own onSuccess or onError will settle the sheets.
  // Otherwise no such callback is coming, so it is done here, with the last error telling whether
  // there is a list.
  const reopenPicker = useLatestCallback(() => {
    reopensPicker.current = true;
    if (!pinned.loading) settleSheets(!pinned.error);
  });
  const sheets = useAddressSheets({ list: pinned, onSuccess: reopenPicker, onError });

  function choose(key: string) {
    setChosenKey(key);
    keep({ addressKey: key });
  }
  const onChooseAddress = useLatestCallback((address: LegacyMemberAddress) => {
    // An address without a region id is ignored, and the previous choice stands.
    if (address.region?.id) choose(addressKey(address));
  });
  const onAddDropshipAddress = useLatestCallback((address: DropshipAddress) => {
    setDropshipAddress(address);
    keep({ dropshipAddress: address });
  });

  // The kept key counts only while both of these are unset. With 'a' shown and 'b' kept, 'a'
  // stays. With nothing shown yet, 'b' is taken if it still exists.
  const key = chosenKey ?? shownKey;
  const pinnedAddress = chosenAddress(pinned.data, key, kept.addressKey);
  const saved = isPinPoint ? pinnedAddress : chosenAddress(legacy.data, key, kept.addressKey);

  // An order names its address by id, so it must not go while the shop may hold another than the one shown.
  const list = isPinPoint ? pinned : legacy;
  const isChanging = useIsBeingChanged(
    isPinPoint ? GetMemberAddressDocument : CurrentAuthenticatedMemberAddressDocument,
  );
  // A dropship address does not come from the list, so a slow or failed list must not hold up such
  // an order.
  const isListNeeded = needsAddress(invoiceType) && !isDropship;
  const error = isListNeeded ? list.error : undefined;
  // Only an explicit false ends the loading, so a value that is still undefined counts as loading
  // too.
  const isLoading = isListNeeded && (isChanging || list.loading !== false);
  // What is shown without a choice stays when another phone makes a different address the primary one. But a primary
  // address gives way when this phone writes one.
  const lastingKey = saved && !isLoading && !error ? addressKey(saved) : shownKey;
  // Without a key, chosenAddress picks afresh: the kept address first, then the primary one, then
  // the first in the list.
  const nextKey = isChanging && saved?.isPrimary ? undefined : lastingKey;
  // State is set during render, which makes React render again at once. The comparison is what
  // stops this from looping.
  if (nextKey !== shownKey) setShownKey(nextKey);

  // Clearing the request keeps a settling that is still due from opening the picker that was just
  // closed.
  function closePicker() {
    reopensPicker.current = false;
    setIsPickerOpen(false);
  }

  // The picker closes first, which clears the reopen request. Only a successful save sets it again
  // through reopenPicker, so leaving the form without saving does not bring the picker back.
  function openForm(address?: MemberAddress) {
    closePicker();
    navigation.navigate('AddressScreen', {
      type: address ? 'edit' : 'add',
      address,
      onSuccess: reopenPicker,
    });
  }

  // The picker's data puts the current address in front and leaves the others in order: a, b, c
  // with b selected becomes b, a, c. There is no current address only when the list is empty or
  // absent, so the empty array hides nothing.
  return {
    current: isDropship ? dropshipAddress : error ? undefined : saved,
    failure: error && { message: translate('address.load_failed'), onRetry: load },
    isLoading,
    add() {
      if (isDropship) navigation.navigate('AddressScreen', { type: 'dropship', onAddDropshipAddress });
      else navigation.navigate('AddressScreen', { type: 'add' });
    },
    change() {
      if (isDropship)
        navigation.navigate('AddressScreen', { type: 'editdropship', dropshipAddress, onAddDropshipAddress });
      else if (isPinPoint) setIsPickerOpen(true);
      else
        navigation.navigate('SelectAddressScreen', {
          addressId: saved && addressKey(saved),
          onChooseAddress,
        });
    },
    isPickerOpen,
    sheets,
    picker: {
      data: pinnedAddress
        ? [pinnedAddress, ...(pinned.data ?? []).filter((other) => other !== pinnedAddress)]
        : [],
      selectedAddress: pinnedAddress,
      onClose: closePicker,
      // Called without an address, which makes openForm use the 'add' type.
      onPressAdd: () => openForm(),
      onEdit: openForm,
      onMore(address: MemberAddress) {
        // A sheet opened just after the list has arrived is not one of those to close.
        settleSheets.cancel();
        sheets.showOptions(address);
      },
      onPressItem({ id }: MemberAddress) {
        closePicker();
        choose(id);
      },
    },
  };
}
