import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { RetryView } from '@/components/feedback/RetryView';
import { Container } from '@/components/layout/Container';
import { FeatureFlags } from '@/config/FeatureFlags';
import { BranchChooserSheet } from '@/features/branch/BranchChooserSheet';
import { StockSheets } from '@/features/stock/StockSheets';
import { translate } from '@/i18n/translator';
import { isEventType, isLaunchType } from '../context/listTypes';
import { ModalInfoPromo } from '../events/ModalInfoPromo';
import { HeaderPpl } from '../header/HeaderPpl';
import { SubHeaderPlp } from '../header/SubHeaderPlp';
import { CategoryStrip } from '../legacy/CategoryStrip';
import { FilterRow } from '../legacy/FilterRow';
import { FilterPlp } from '../sheets/FilterPlp';
import { SortPlp } from '../sheets/SortPlp';
import { EmptyList } from './EmptyList';
import { ListHead } from './ListHead';
import { ProductGrid } from './ProductGrid';
import { useProductListScreen } from './useProductListScreen';

export function ProductListScreen2() {
  const { type, list, cards, scroll, header, controls, ...screen } = useProductListScreen();

  const bar = FeatureFlags.plp ? (
    <SubHeaderPlp
      ref={scroll.bar}
      {...controls}
      hideSort={isLaunchType(type)}
      mainFilterData={list.facets.latest}
    />
  ) : (
    <CategoryStrip ref={scroll.bar} categories={list.facets.main?.category} />
  );

  const nothingFound = screen.hasEmptyState ? (
    <EmptyList type={type} onChangeSearch={header.onPressSearch} />
  ) : null;

  return (
    <Container>
      <HeaderPpl ref={cards.cartButton} {...header}>
        {!FeatureFlags.plp && <FilterRow type={type} {...controls} />}
      </HeaderPpl>

      {screen.isScreenReady && (
        <View style={styles.listArea}>
          <ProductGrid
            ref={scroll.list}
            type={type}
            list={list}
            placeholderCount={screen.placeholderCount}
            marks={cards.marks}
            actions={cards.actions}
            onScroll={scroll.onScroll}
            head={
              <ListHead
                type={type}
                list={list}
                isScrolled={scroll.isScrolled}
                onPressInfo={screen.showInfoPromo}
                onError={screen.showMessage}
              />
            }
            whenEmpty={list.failure ? <RetryView {...list.failure} /> : nothingFound}
          />
          {!isEventType(type) && bar}
        </View>
      )}

      {screen.sheet === 'sort' && <SortPlp {...screen.sortSheet} />}
      {screen.sheet === 'filter' && <FilterPlp {...screen.filterSheet} />}
      <BranchChooserSheet
        ref={screen.branchSheet}
        withIcon
        subTitle={translate('choose_branch.subtitle')}
        isOwnerLoading={list.isLoading}
        onApply={list.applyBranch}
        onClose={() => screen.branchSheet.current?.close()}
      />
      <ModalInfoPromo ref={screen.infoPromo} />
      <StockSheets ref={cards.stockSheets} toast={cards.toast} />
      <MessageDialog ref={cards.dialog} />
      <AlertMessage ref={cards.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  listArea: { flex: 1, overflow: 'hidden' },
});
