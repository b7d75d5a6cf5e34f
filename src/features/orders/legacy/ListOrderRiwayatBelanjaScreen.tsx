/*
 * Shows the lines of one legacy order under a header with its invoice code. The order is read from
 * the store, put into display form by ListOrder and drawn line by line with ItemListOrder. A press
 * on a line opens its product, and leaving the screen notifies whoever opened it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { SectionSpacer } from '@/components/layout/separators';
import { List } from '@/components/lists/List';
import { AppText } from '@/components/text/AppText';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/RootState';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ItemListOrder } from './ItemListOrder';
import { type LegacyOrder, ListOrder } from './ListOrder';

// The store has no `orders` slice at present, which leaves the list empty.
const selectOrder = (state: RootState & { orders?: { payload?: { data?: LegacyOrder } } }) =>
  state.orders?.payload?.data;

export function ListOrderRiwayatBelanjaScreen() {
  // Despite its name, this is a callback from the opener, called without arguments when the screen
  // unmounts.
  const { addListener } = useRouteParams('ListOrderRiwayatBelanjaScreen');
  const navigation = useAppNavigation();
  const order = ListOrder(useAppSelector(selectOrder));
  // Keeps the items of the first render. ListOrder builds a new array on each call, so this also
  // hands the list the same array every time.
  const [items] = useState(order.items);
  // The outer function runs on mount and only returns the inner one, which is the cleanup. Calling
  // addListener directly in the outer one would notify the opener as the screen opens.
  useOnMount(() => () => addListener?.());

  // Pushes a new page, so going back returns to this order.
  const showProduct = (idItem: number) => navigation.push('ProductDetailScreen', { idItem });
  return (
    <Container>
      <CustomHeader title={translate('navigation.list_order')} />
      <List
        data={items}
        renderItem={({ item }) => <ItemListOrder item={item} onPressItem={showProduct} />}
        ItemSeparatorComponent={SectionSpacer}
        ListHeaderComponent={
          <AppText font="base14SemiBold" style={styles.invoice}>
            {`${translate('track_shipment.code')} ${order.invoiceCode}`}
          </AppText>
        }
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  invoice: { padding: theme.space.large, backgroundColor: Colors.gray10 },
});
