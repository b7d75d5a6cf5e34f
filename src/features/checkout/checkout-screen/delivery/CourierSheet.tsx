/*
 * Lets the customer mark a courier and confirm it with the button at the bottom. A press on a row
 * only changes the mark held here; onApply is called when the button is pressed, and closing the
 * sheet in another way discards the mark. A second sheet, opened from a row's info button, lists
 * the fee bands worked out from the same couriers.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { Dash } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { CourierRow } from './CourierRow';
import { type Courier, ownCourierBands } from './couriers';
import { FeeBandRow } from './FeeBandRow';

interface Props {
  /** Absent until they are loaded. */
  couriers?: readonly Courier[];
  /**
   * The courier in force, which is marked until another one is pressed.
   */
  applied?: Courier;
  loading: boolean;
  onApply: (courier: Courier) => void;
  onClose: () => void;
}

const kilograms = (text: number) => translate('cart.kilogram', { text });

export function CourierSheet({ couriers, applied, loading, onApply, onClose }: Props) {
  // Only the code is kept, so after a reload the button applies the courier as the newest list has
  // it.
  const [pressedCode, setPressedCode] = useState<string>();
  // A voucher may choose a courier while the sheet is open.
  const pendingCode = pressedCode ?? applied?.code;
  const [areBandsOpen, setAreBandsOpen] = useState(false);

  // If nothing is marked, or the marked code is no longer in the list, the sheet closes and
  // nothing is applied. The sheet is closed before onApply is called.
  function apply() {
    const pending = couriers?.find(({ code }) => code === pendingCode);
    onClose();
    if (pending) onApply(pending);
  }

  // An empty list means that no courier delivers there and shows a message, while an absent list
  // shows none. Loading is a separate condition, so the indicator can stand above couriers that
  // are already listed. The fee bands are keyed by their lower weight, which must differ from band
  // to band.
  return (
    <BottomSheet
      testID="bottomSheetShipping"
      title={translate('checkout.select_shipment')}
      fitToScreen
      withButtonBottom
      buttonTextBottom={translate('apply')}
      onPressButtonBottom={apply}
      onClose={onClose}
    >
      {loading && <LoadingIndicator />}
      {couriers?.length === 0 && (
        <AppText align="center" style={styles.empty}>
          {translate('shipment.out_of_range')}
        </AppText>
      )}
      {couriers?.map((courier, index) => (
        <Fragment key={courier.code}>
          {index > 0 && <Dash padding={theme.space.large} />}
          <CourierRow
            courier={courier}
            isMarked={courier.code === pendingCode}
            onPress={() => setPressedCode(courier.code)}
            onPressInfo={() => setAreBandsOpen(true)}
          />
        </Fragment>
      ))}
      {areBandsOpen && (
        <BottomSheet
          title={translate('shipment.torvak_courier')}
          fitToScreen
          onClose={() => setAreBandsOpen(false)}
        >
          {ownCourierBands(couriers).map(({ weight, fee, selected }) => (
            <FeeBandRow
              key={weight.min}
              weight={`${kilograms(weight.min)} - ${kilograms(weight.max)}`}
              fee={formatRupiah(fee)}
              isHighlighted={selected}
            />
          ))}
        </BottomSheet>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ empty: { padding: theme.space.large } });
