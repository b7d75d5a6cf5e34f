/*
 * Lays out the choice of a shipping method: announcements, the ways to process the order, and
 * below them the rows for the chosen way. useShippingMethodScreen holds the state and the actions,
 * and this component decides which view stands for which state. A tap on a way goes to chooseType,
 * a tap on a store to openStore. The toast and the fee guide lie outside the scroll area.
 */
import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { RetryView } from '@/components/feedback/RetryView';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { StackView } from '@/components/layout/StackView';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { ShippingMethodModalCodGuidelinePrice } from '../ShippingMethodModalCodGuidelinePrice';
import { Announcements } from './Announcements';
import { StoreRowsPlaceholder, WayChooserPlaceholder } from './placeholders';
import { ShippingMethodItemCOD } from './ShippingMethodItemCOD';
import { ShippingMethodItemView } from './ShippingMethodItemView';
import { ShippingMethodSelfRequestView } from './ShippingMethodSelfRequestView';
import { type ListedStore, ShippingMethodViewType } from './shippingWays';
import { useShippingMethodScreen } from './useShippingMethodScreen';
import { WayChooser } from './WayChooser';

export function ShippingMethodScreen() {
  const bottomPadding = useBottomPadding(theme.space.large);
  const screen = useShippingMethodScreen();

  // The list mixes stores with special entries, told apart by name. The name is also the key, so
  // it has to be unique within the list.
  function renderRow(store: ListedStore, index: number) {
    const { name, options } = store;
    // A self request that is not enabled falls through to the ordinary row, which shows it greyed
    // out with its reason.
    if (name === ShippingMethodViewType.SELF_REQUEST && options?.[0]?.isEnabled)
      return <ShippingMethodSelfRequestView key={name} onPress={screen.openScanner} />;
    if (name === ShippingMethodViewType.COD_FEE)
      return (
        <ShippingMethodItemCOD key={name} data={store} fee={screen.fees} onPressInfo={screen.openGuide} />
      );
    // The index counts special entries too. If the fee row comes first, the store after it has
    // index 1 and gets no recommendation badge.
    return (
      <ShippingMethodItemView
        key={name}
        data={store}
        requested={screen.items}
        isRecommendation={index === 0}
        onPress={screen.openStore}
      />
    );
  }

  // Used only when there are no rows. Stores that are already there stay visible during a failure,
  // and an empty list without a failure shows the placeholder.
  const withoutStores = screen.failure ? (
    <RetryView {...screen.failure} style={styles.failure} />
  ) : (
    <StoreRowsPlaceholder />
  );

  return (
    <Container>
      <CustomHeader title={translate('shipping_method.title')} divider />
      <ScrollArea
        {...screen.pull}
        testID="listShippingMethod"
        style={styles.list}
        contentContainerStyle={bottomPadding}
      >
        <StackView spacing={10} style={styles.head}>
          {screen.announcements.length > 0 && <Announcements texts={screen.announcements} />}
          {screen.isLoading ? (
            <WayChooserPlaceholder />
          ) : (
            <WayChooser
              ways={screen.ways}
              chosenType={screen.chosenType}
              onPress={screen.chooseType}
              onDisablePress={screen.explain}
            />
          )}
        </StackView>
        <View style={styles.rows}>
          {screen.stores.length > 0 ? screen.stores.map(renderRow) : withoutStores}
        </View>
      </ScrollArea>
      <AlertMessage ref={screen.toast} />
      <ShippingMethodModalCodGuidelinePrice
        isVisible={screen.isGuideOpen}
        data={screen.fees}
        onClose={screen.closeGuide}
      />
    </Container>
  );
}

/**
 * failure sets RetryView's margins to 0, because rows already pads the sides and the top.
 */
const styles = StyleSheet.create({
  head: {
    paddingTop: theme.space.medium,
    paddingBottom: theme.space.large,
    backgroundColor: Colors.white,
  },
  list: { flex: 1, backgroundColor: Colors.gray10 },
  failure: { marginHorizontal: 0, marginVertical: 0 },
  rows: {
    gap: theme.space.medium,
    paddingTop: theme.space.medium,
    paddingHorizontal: theme.space.large,
  },
});
