/*
 * Connects the address form to navigation, saving and messages. `save` checks the form first; a
 * dropship address then goes back to the opener through a callback, while a member's address is
 * stored and confirmed in a dialog. The region, postal-code and map screens get functions of the
 * form as callbacks, so their results land in its state directly.
 */
import { useRef } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useAppSelector } from '@/core/store/hooks';
import { useErrorToast } from '@/features/address/useErrorToast';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { AddressFormType } from '@/navigation/params/address';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { keyboard } from '@/platform/keyboard';
import { isDropship, postalCodeOf } from './addressForm';
import { toLegacyDropship, toPinPointDropship } from './formRecords';
import { useAddressForm } from './useAddressForm';
import { usePostalCodes } from './usePostalCodes';
import { useSaveAddress } from './useSaveAddress';

function titleOf(type: AddressFormType, isPinPoint: boolean): TranslationKey {
  if (isDropship(type)) return 'address.dropship_address';
  if (type === 'edit') return isPinPoint ? 'address.edit_address_title_new' : 'address.edit_address_title';
  return isPinPoint ? 'address.add_address_title_new' : 'address.add_address_title';
}

export function useAddressScreen() {
  const navigation = useAppNavigation();
  const params = useRouteParams('AddressScreen');
  const mode = { isDropship: isDropship(params.type), isPinPoint: FeatureFlags.pin_point_address };
  const isEdit = params.type === 'edit';
  const form = useAddressForm(params, mode);
  const dialog = useRef<MessageDialogHandle>(null);
  const { toast, showError } = useErrorToast();

  function onError(error: AppError | null) {
    // Pin-point mode reports through the toast, and also passes null on to it. Otherwise the
    // dialog opens, but only for an error that has a message.
    if (mode.isPinPoint) showError(error);
    else if (error?.message) dialog.current?.showAlert({ message: error.message });
  }

  function onSuccess() {
    // Runs when the dialog's button is pressed, so the customer sees the message before the screen
    // closes.
    const onClick = () => {
      params.onSuccess?.();
      navigation.goBack();
    };
    dialog.current?.showAlert({
      message: translate(isEdit ? 'address.success_add_address' : 'address.add_success'),
      positiveButton: { name: translate('ok'), onClick },
    });
  }

  const [store, isSaving] = useSaveAddress({ onSuccess, onError });
  // A failed check stops here, after `check` has put the errors on the fields. An edit is stored
  // only when the route brought the address it replaces.
  const save = useLatestCallback(() => {
    keyboard.dismiss();
    const checked = form.check();
    if (!checked) return;
    // Nothing is stored for dropship: the opener receives the record, in the shape that fits the
    // mode, and the screen closes without a dialog.
    if (mode.isDropship) {
      params.onAddDropshipAddress?.(
        mode.isPinPoint ? toPinPointDropship(checked) : toLegacyDropship(checked),
      );
      navigation.goBack();
    } else if (!isEdit) store(checked);
    else if (params.address) store(checked, params.address);
  });

  const openRegionSearch = () =>
    navigation.navigate('SearchRegionScreen', { onAddSelectedRegion: form.chooseRegion });

  const postalCodes = usePostalCodes(form.values.region, onError);
  // Also called again while the list is open, to hand it codes that came later. It therefore takes
  // the list and the chosen code from the current render.
  const showPostalCodes = () =>
    navigation.navigate('SelectPostalCodeScreen', {
      ...postalCodes.list,
      activeValue: form.values.chosenPostalCode,
      onAddSelectedPostalCode: form.choosePostalCode,
    });
  // On a slow connection the codes arrive after their list has been opened, or just as it opens.
  const isListOpen = useAppSelector(({ nav: { routes } }) => {
    // The last two routes are the list and the screen under it. With a single route `top` is
    // undefined, and the result is false.
    const [opener, top] = routes.slice(-2);
    // Comparing the opener's key keeps this screen from answering for a list that another address
    // screen has opened.
    return top?.routeName === 'SelectPostalCodeScreen' && opener?.key === navigation.routeKey;
  });
  // The watched value is false while the list is closed, and the callback skips that. Opening the
  // list or receiving new codes changes it and sends the codes on.
  useOnChange(isListOpen && postalCodes.list, (list) => list && showPostalCodes());

  return {
    mode,
    form,
    dialog,
    toast,
    title: translate(titleOf(params.type, mode.isPinPoint)),
    isSaving,
    save,
    openPostalCodes() {
      // Codes are listed per region, so without one the customer is sent to choose it first.
      if (!form.values.region) return openRegionSearch();
      keyboard.dismiss();
      postalCodes.loadMissing();
      showPostalCodes();
    },
    openRegionSearch,
    openMap() {
      keyboard.dismiss();
      // The map starts from what the form already knows. `coords` is undefined without a pin, and
      // the code is the typed one when the manual entry is chosen.
      navigation.navigate('PinPointAddressScreen', {
        onSavePinPointAddress: form.choosePin,
        coords: form.values.pin?.coords,
        postalCode: postalCodeOf(form.values),
        searchPlace: form.values.region?.name,
      });
    },
  };
}
