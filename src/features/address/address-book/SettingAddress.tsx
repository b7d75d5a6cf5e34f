import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ItemSettingAddress } from '@/features/address/cards/ItemSettingAddress';
import { SettingAddressItemView } from '@/features/address/cards/SettingAddressItemView';
import { AddressOptionsBottomSheet } from '@/features/address/sheets/AddressOptionsBottomSheet';
import { DeleteAddressBottomSheet } from '@/features/address/sheets/DeleteAddressBottomSheet';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { AddAddressFooter, AddressPage } from './AddressPage';
import { useLegacyAddressBook } from './useLegacyAddressBook';
import { usePinPointAddressBook } from './usePinPointAddressBook';

export function SettingAddress() {
  return FeatureFlags.pin_point_address ? <PinPointAddressBook /> : <LegacyAddressBook />;
}

function LegacyAddressBook() {
  const book = useLegacyAddressBook();
  return (
    <Container>
      <CustomHeader title={translate('navigation.setting_address')} divider />
      <AddressPage
        {...book.page}
        isLoading={book.isLoading}
        footer={
          <AddAddressFooter isDisabled={book.isFull || book.isWaiting} limit={book.limit} onAdd={book.add} />
        }
      >
        {book.addresses.map((address) => (
          <ItemSettingAddress
            key={address.encodedId}
            data={address}
            showBorder
            showMainbagde
            showEditButton
            showDeleteButton
            isWaiting={book.isWaiting}
            {...book.cardActions}
          />
        ))}
      </AddressPage>
      <MessageDialog ref={book.dialog} />
      <AlertMessage ref={book.toast} />
    </Container>
  );
}

function PinPointAddressBook() {
  const book = usePinPointAddressBook();
  return (
    <Container>
      <CustomHeader
        title={translate('navigation.setting_address')}
        right={book.canAdd ? 'plus' : null}
        onPressRight={book.add}
        divider
      />
      <AddressPage
        {...book.page}
        isLoading={book.isLoading}
        footer={book.page.isEmpty && <AddAddressFooter isDisabled={book.isFull} onAdd={book.add} />}
      >
        <View style={styles.cards}>
          {book.addresses.map((address) => (
            <SettingAddressItemView
              key={address.id}
              address={address}
              disablePress
              onEdit={book.edit}
              onMore={book.sheets.showOptions}
            />
          ))}
        </View>
      </AddressPage>
      <AddressOptionsBottomSheet {...book.sheets.optionsSheet} />
      <DeleteAddressBottomSheet {...book.sheets.deleteSheet} />
      <AlertMessage ref={book.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  cards: { paddingTop: theme.space.large, paddingHorizontal: theme.space.xl },
});
