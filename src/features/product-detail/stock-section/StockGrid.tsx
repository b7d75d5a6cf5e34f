import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { BranchStock } from '@/features/stock/branchStock';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { type GroupStock, stockCellOf } from './groupStock';

interface Props {
  stock: GroupStock;
  onPressCell: (record: BranchStock) => void;
}

export function StockGrid({ stock, onPressCell }: Props) {
  return (
    <View style={styles.grid}>
      {stock.grid.map((record) => {
        const cell = stockCellOf(record, stock);
        return (
          <TouchableOsResponsive
            // A collection point may carry the id of a branch.
            key={`${record.branchId}${record.stockStatus ? record.name : ''}`}
            testID={`btnBranchInfo${record.branchId}`}
            role="button"
            onPress={() => onPressCell(record)}
            style={[styles.cell, !cell.isActive && styles.idleCell]}
          >
            <View style={styles.texts}>
              <AppText
                testID={`txtBranchName${record.branchId}`}
                font="base12SemiBold"
                color={cell.isActive ? Colors.black700 : Colors.black300}
                numberOfLines={2}
              >
                {record.name}
              </AppText>
              <AppText testID={cell.testID} font="base11SemiBold" color={cell.color}>
                {cell.text}
                {cell.restockMonth !== '' && <Span color={Colors.black300}>{` ${cell.restockMonth} `}</Span>}
              </AppText>
            </View>
            <Picture source={Images.infoOutline} size={14} tint={Colors.black300} />
          </TouchableOsResponsive>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.small, padding: theme.space.large },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xxs,
    // Rounded down, or a fractional screen width would wrap every second cell.
    width: Math.floor(Metrics.screenWidth / 2) - 20,
    padding: theme.space.small,
    borderWidth: 1,
    borderColor: Colors.black50,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  idleCell: { backgroundColor: Colors.gray05 },
  texts: { flex: 1, gap: theme.space.xxxs },
});
