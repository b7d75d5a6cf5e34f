import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import type { StockGroup } from '@/features/product/useProductStock';
import { BranchSelectView } from '@/features/stock/BranchSelectView';
import type { BranchStock, ProductStore } from '@/features/stock/branchStock';
import { ProductStockSectionEmptyView } from '@/features/stock/ProductStockSectionEmptyView';
import { StockInfoView } from '@/features/stock/StockInfoView';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import type { GroupStock } from './groupStock';
import { StockGrid } from './StockGrid';
import { StockHeader } from './StockHeader';

interface Props {
  stock: GroupStock;
  stores: readonly ProductStore[];
  branches: readonly StockBranchRecord[];
  stockGroups?: readonly StockGroup[];
  /** Asks for the stock groups again, when they did not come. */
  onRetryStockGroups?: () => void;
  /** The customer has chosen a group, perhaps the one shown. */
  onUpdateBranch: (groupId: string) => void;
  onPressRemindMe: () => void;
  onPressPreOrder: () => void;
  onContactPress: (readableId: string) => void;
}

export const ProductStockSectionView = memo(function ProductStockSectionView(props: Props) {
  const { stock, stockGroups = [] } = props;
  const [isChoosingGroup, setIsChoosingGroup] = useState(false);
  const [pressed, setPressed] = useState<BranchStock>();
  const closeInfo = () => setPressed(undefined);

  function chooseGroup(groupId: string) {
    setIsChoosingGroup(false);
    props.onUpdateBranch(groupId);
  }

  return (
    <View>
      <Line padding={theme.space.large} />
      <StockHeader
        groupId={stock.groupId}
        stockGroups={stockGroups}
        onRetry={props.onRetryStockGroups}
        onPress={() => setIsChoosingGroup(true)}
      />
      <Line padding={theme.space.large} />
      <StockGrid stock={stock} onPressCell={setPressed} />
      {stock.hasSoldOutBranch && (
        <>
          <Line padding={theme.space.large} />
          <View style={styles.emptyBox}>
            <ProductStockSectionEmptyView
              onPressRemindMe={props.onPressRemindMe}
              onPressPreOrder={props.onPressPreOrder}
            />
          </View>
        </>
      )}
      {isChoosingGroup && (
        <BottomSheet
          title={translate('store.select_another_branch')}
          onClose={() => setIsChoosingGroup(false)}
        >
          <BranchSelectView
            data={stockGroups}
            currentBranchStock={props.branches}
            onBranchSelected={chooseGroup}
          />
        </BottomSheet>
      )}
      {pressed && (
        <BottomSheet title={translate('stock.stock_info_modal')} onClose={closeInfo}>
          <StockInfoView
            stock={pressed}
            branch={stock.shownBranches.find(({ branch }) => branch.id === pressed.branchId)}
            store={props.stores.find(({ initial }) => initial === pressed.branchPublicInitial)}
            onContactPress={props.onContactPress}
            onClose={closeInfo}
          />
        </BottomSheet>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ emptyBox: { padding: theme.space.large } });
