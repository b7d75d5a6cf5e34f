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
  onRetry?: () => void;
  onPress: () => void;
}

export function StockHeader({ groupId, stockGroups, onRetry, onPress }: Props) {
  const ownBranchId = useBranchContext().selectedBranch?.graphql_id;
  const count = stockGroups.filter(
    ({ selectBranchId, stores }) => String(selectBranchId) !== ownBranchId && stores.length > 0,
  ).length;
  const action = onRetry
    ? translate('try_again')
    : count > 0 && translate('detail_product.see_another_branch', { count });
  return (
    <View style={styles.header}>
      <AppText font="base16PoppinsSemiBold">{translate('stock.title')}</AppText>
      <TouchableOsResponsive
        testID="btnShowBranchSelectModal"
        role="button"
        disabled={!action}
        hitSlop={theme.space.small}
        onPress={onRetry ?? onPress}
        style={styles.row}
      >
        <Picture source={Images.location} size={18} />
        <AppText testID="txtBranchSelected" font="base14SemiBold">
          {capitalise(groupId)}
        </AppText>
        <Divider />
        {action && (
          <AppText font="base12SemiBold" color={Colors.blue500}>
            {action}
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
