/*
 * Shows the delivery section of a cash on delivery order: the store that the goods leave from, the
 * weight band that applies and its fee. The band for this purchase arrives in feeData, while the
 * whole table comes from data and appears in a sheet behind the info button. Whether that sheet is
 * open is the only state held here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { weightText } from '@/features/checkout/feeBands';
import { amountText, formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { CheckoutShippingMethod, FeeBand } from '@/navigation/params/checkout';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CheckoutSection, sectionStyles } from '../CheckoutSection';
import { FeeBandRow } from './FeeBandRow';
import { Origin } from './Origin';

interface Props {
  /**
   * Supplies the store's name, taken from the first entry of Method, and the list of bands. If it
   * is missing, the section still renders, without a store and with no rows in the sheet.
   */
  data: CheckoutShippingMethod['name'];
  /** The band that applies to this purchase. */
  feeData?: Pick<FeeBand, 'fee' | 'weight'>;
  isLoading: boolean;
}

/** Unlike the guide on the shipping-method screen, it shows a range that starts at zero. */
const bandFeeText = ({ fee, range }: FeeBand) =>
  typeof range?.min === 'number' && typeof range.max === 'number'
    ? [range.min, range.max].map(formatRupiah).join(' - ')
    : amountText(fee);

/**
 * While loading, placeholders replace the whole box, including the info button, so the sheet
 * cannot be opened then. The sheet has its own condition, so one that is already open stays when
 * loading starts again.
 */
export function ShippingFeeCod({ data, feeData, isLoading }: Props) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // In the sheet a band with a numeric minimum and maximum shows both amounts, so 0 to 10,000
  // appears as two amounts with a dash between them, and a band lacking either bound shows its
  // single fee. The weight text is also the key of each row, so two bands must not share the same
  // text.
  return (
    <CheckoutSection
      testID="viewIformasiPengiriman"
      title={translate('cart.method')}
      titleTestID="txtShippingMethod"
    >
      <Origin store={data?.Method[0]?.Name} />
      {isLoading ? (
        <ShimmerPlaceholder style={[sectionStyles.box, sectionStyles.spread]}>
          <ShimmerView width={100} height={20} />
          <ShimmerView width={100} height={20} />
        </ShimmerPlaceholder>
      ) : (
        <View style={[sectionStyles.box, sectionStyles.row]}>
          <Picture testID="imgScale" source={Images.scaleOrange} size={20} />
          <AppText testID="txtScale" font="base12Regular" style={sectionStyles.fill}>
            {feeData && weightText(feeData)}
          </AppText>
          <AppText testID="txtFee" font="base14SemiBold">
            {amountText(feeData?.fee)}
          </AppText>
          <TouchableImageView
            testID="btnInfo"
            accessibilityLabel={translate('checkout.cod_fee_info_title')}
            source={Images.infoOrange}
            size={18}
            hitSlop={theme.space.medium}
            onPress={() => setIsSheetOpen(true)}
          />
        </View>
      )}
      {isSheetOpen && (
        <BottomSheet
          testID="bottomSheetInfoShippingCod"
          title={translate('checkout.cod_fee_info_title')}
          subTitle={translate('checkout.cod_fee_info_subtitle')}
          fitToScreen
          onClose={() => setIsSheetOpen(false)}
        >
          {data?.ExtraData?.fee_list.map((band) => (
            <FeeBandRow key={weightText(band)} weight={weightText(band)} fee={bandFeeText(band)} />
          ))}
        </BottomSheet>
      )}
    </CheckoutSection>
  );
}
