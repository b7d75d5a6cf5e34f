/*
 * Shows the name and address of the store where an order is collected, with a button for copying
 * the address and one for the store's location. It holds no state: both buttons report to
 * callbacks from the parent, and both are optional.
 */
import { StyleSheet } from 'react-native';
import { ButtonLight } from '@/components/buttons/ButtonLight';
import { AppText } from '@/components/text/AppText';
import type { CopyHandler, OrderParticulars } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { CopyButton } from './CopyButton';
import { ColumnRow, Label, Section, type SectionProps } from './Section';

interface Props extends SectionProps {
  /**
   * May be absent. The section then still renders its title and labels, with empty values.
   */
  data: OrderParticulars['pickupInformation'];
  onAddressCopyPress?: CopyHandler;
  /**
   * Receives the store's `readableId`, or an empty string when the store has none.
   */
  onStoreLocationPress?: (readableId: string) => void;
}

export function PickupInStoreDetailSectionView({
  data,
  onAddressCopyPress,
  onStoreLocationPress,
  ...section
}: Props) {
  // One value feeds both the visible text and the copy button, so what is copied matches what is
  // read. A missing address becomes an empty string.
  const address = data?.address ?? '';
  const addressLabel = translate('detail_invoice.pickup_address');
  // Either a geocode or a branch id is enough for the location button to appear. That check also
  // proves `data` is present, which is why the press handler can read it without a further guard.
  return (
    <Section {...section} title={translate('bank_transfer.pickup_location')}>
      <ColumnRow left={<Label testID="txtPickupPoint" text={translate('detail_invoice.pickup_point')} />}>
        <AppText testID="txtPickupPointValue" font="base12Bold">
          {data?.name}
        </AppText>
      </ColumnRow>
      <ColumnRow
        left={
          <>
            <Label testID="txtPickupAddress" text={addressLabel} />
            <CopyButton
              testID="btnCopyPickAddress"
              text={address}
              label={addressLabel}
              onCopy={onAddressCopyPress}
            />
          </>
        }
      >
        <AppText testID="txtPickupAddressValue" font="base12Regular">
          {address}
        </AppText>
      </ColumnRow>
      {data?.geocode || data?.branchId ? (
        <ButtonLight
          testID="btnStoreLocation"
          text={translate('detail_invoice.btn_store_location')}
          onPress={() => onStoreLocationPress?.(data.readableId ?? '')}
          style={styles.button}
        />
      ) : null}
    </Section>
  );
}

const styles = StyleSheet.create({
  button: { height: 40 },
});
