/*
 * Shows the cash on delivery fee that applies to the listed entry, with a button for the fee
 * guide. codBandOf picks the band out of the fee list, and feeText and weightText turn it into one
 * line.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import type { FeeBand } from '@/navigation/params/checkout';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { feeText, weightText } from '../feeBands';
import { rowStyles } from './rowStyles';
import { codBandOf, type ListedStore } from './shippingWays';

interface Props {
  data: ListedStore;
  fee: readonly FeeBand[];
  /**
   * Must keep its identity between renders, as must data and fee, or memo saves nothing.
   */
  onPressInfo: () => void;
}

export const ShippingMethodItemCOD = memo(function ShippingMethodItemCOD({ data, fee, onPressInfo }: Props) {
  const band = codBandOf(data, fee);
  // Without a matching band the row vanishes altogether, so no empty card is left in the list.
  if (!band) return null;
  return (
    <View testID="viewShippingMethodCODFee" style={[rowStyles.card, rowStyles.line]}>
      <View style={rowStyles.wide}>
        <AppText testID="txtTitle" font="base12Regular" color={theme.colors.font.tertiary}>
          Tarif COD yang dikenakan:
        </AppText>
        <AppText testID="txtPrice" font="base13PoppinsSemiBold">
          {`${feeText(band)} (${weightText(band)})`}
        </AppText>
      </View>
      <TouchableImageView
        testID="btnInfo"
        accessibilityLabel="Panduan tarif COD"
        source={Images.blueInfoCircle}
        size={15}
        tint={Colors.black300}
        hitSlop={theme.space.large}
        onPress={onPressInfo}
      />
    </View>
  );
});
