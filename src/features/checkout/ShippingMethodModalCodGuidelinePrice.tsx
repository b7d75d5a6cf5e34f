import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import type { FeeBand } from '@/navigation/params/checkout';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { feeText, weightText } from './feeBands';

interface Props {
  isVisible: boolean;
  data: readonly FeeBand[];
  onClose: () => void;
}

export function ShippingMethodModalCodGuidelinePrice({ isVisible, data, onClose }: Props) {
  if (!isVisible) return null;
  return (
    <BottomSheet testID="bottomSheetCODFee" title="Daftar Panduan Tarif COD" onClose={onClose}>
      <View style={styles.table}>
        <Row isHeading weight="Berat" fee="Tarif" />
        {data.map((band) => (
          <Row key={weightText(band)} weight={weightText(band)} fee={feeText(band)} />
        ))}
      </View>
    </BottomSheet>
  );
}

function Row({ weight, fee, isHeading }: { weight: string; fee: string; isHeading?: boolean }) {
  const cell = { font: isHeading ? 'base12Bold' : 'base12Regular', style: styles.cell } as const;
  return (
    <View style={[styles.row, isHeading ? styles.heading : styles.band]}>
      <AppText {...cell}>{weight}</AppText>
      <Line orientation="vertical" />
      <AppText {...cell}>{fee}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    marginHorizontal: theme.space.large,
    marginBottom: theme.space.large,
    borderWidth: theme.borderWidths.small,
    borderColor: theme.colors.border.primary,
  },
  row: { flexDirection: 'row' },
  heading: { backgroundColor: Colors.gray10 },
  band: { borderTopWidth: theme.borderWidths.small, borderTopColor: theme.colors.border.primary },
  cell: { flex: 1, paddingHorizontal: theme.space.medium, paddingVertical: theme.space.small },
});
