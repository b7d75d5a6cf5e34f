/*
 * Lists the member's addresses in a bottom sheet, with an add button in the header. The component
 * holds no choice of its own: the list, the selected address and the effect of each press come
 * from the caller. The one decision made here is whether a press on the add button goes through or
 * is answered with the limit warning.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertMessage, type AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { limitWarning, useAddressLimit } from '@/features/address/addressLimit';
import { SettingAddressItemView } from '@/features/address/cards/SettingAddressItemView';
import type { MemberAddress } from '@/navigation/params/address';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { sectionStyles } from '../CheckoutSection';

interface Props {
  data: readonly MemberAddress[];
  selectedAddress?: MemberAddress;
  onPressItem: (address: MemberAddress) => void;
  onEdit: (address: MemberAddress) => void;
  onMore: (address: MemberAddress) => void;
  onPressAdd: () => void;
  onClose: () => void;
  /** The sheets that open over this one. */
  children: ReactNode;
}

/**
 * What is left after the named props, that is onPressItem, onEdit and onMore, is gathered in
 * actions and spread on each row. A prop added to Props reaches the rows too unless it is taken
 * out here.
 */
export function ChooseAddressBottomSheet({
  data,
  selectedAddress,
  onPressAdd,
  onClose,
  children,
  ...actions
}: Props) {
  const toast = useRef<AlertMessageHandle>(null);
  // The count comes from data, so the caller has to pass the whole list and not a filtered part of
  // it. While there is a warning, onPressAdd is not called.
  const warning = limitWarning(data.length, useAddressLimit());

  return (
    <BottomSheet useView hideHeader fitToScreen onClose={onClose}>
      <View style={[sectionStyles.spread, styles.header]}>
        <AppText role="heading" font="base16PoppinsSemiBold">
          Pilih Alamat
        </AppText>
        <TouchableImageView
          accessibilityLabel="Tambah Alamat"
          source={Images.plusAddBlue}
          hitSlop={theme.space.medium}
          onPress={() => (warning ? toast.current?.showAlert(warning) : onPressAdd())}
        />
      </View>
      <ScrollArea contentContainerStyle={styles.list}>
        {data.map((address) => (
          <SettingAddressItemView
            key={address.id}
            address={address}
            selected={address.id === selectedAddress?.id}
            hideBorderBottom
            autoWidth
            {...actions}
          />
        ))}
      </ScrollArea>
      {children}
      <AlertMessage ref={toast} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { padding: theme.space.large },
  list: { gap: theme.space.medium, padding: theme.space.large, paddingTop: 0 },
});
