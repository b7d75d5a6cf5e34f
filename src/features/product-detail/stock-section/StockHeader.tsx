import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { StockGroup } from '@/features/product/useProductStock';
import { capitalise } from '@/i18n/capitalise';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  groupId: string;
  stockGroups: readonly StockGroup[];
  onPress: () => void;
}

export function StockHeader({ groupId, stockGroups, onPress }: Props) {
  const ownBranchId = useBranchContext().selectedBranch?.graphql_id;
  const count = stockGroups.filter(
    ({ selectBranchId, stores }) => String(selectBranchId) !== ownBranchId && stores.length > 0,
  ).length;
  return (
    <View style={styles.header}>
      <AppText font="base16PoppinsSemiBold">{translate('stock.title')}</AppText>
      <TouchableOsResponsive
        testID="btnShowBranchSelectModal"
        role="button"
        disabled={count === 0}
        hitSlop={theme.space.small}
        onPress={onPress}
        style={styles.row}
      >
        <Picture source={Images.location} size={18} />
        <AppText testID="txtBranchSelected" font="base14SemiBold">
          {capitalise(groupId)}
        </AppText>
        <Divider />
        {count > 0 && (
          <AppText font="base12SemiBold" color={Colors.blue500}>
            {translate('detail_product.see_another_branch', { count })}
          </AppText>
        )}
      </TouchableOsResponsive>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: theme.space.small, padding: theme.space.large },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
});
