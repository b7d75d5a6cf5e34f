/*
 * Draws the scrolling body of the cart. Available lines are the list's items; notices and the
 * empty, failed or loading state sit in the header, and announcements, unavailable lines and the
 * children in the footer. cart.split steers this: while it is undefined the list has no items and
 * the header shows NoLines. The line handlers pass straight through to the lines.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorView } from '@/components/feedback/ErrorView';
import { RetryView } from '@/components/feedback/RetryView';
import { AfterFirstDraw } from '@/components/layout/AfterFirstDraw';
import { List, type ListHandle } from '@/components/lists/List';
import { useDrawDistance } from '@/components/lists/useDrawDistance';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { CartLineSplitEntry } from '../CartLineUtils';
import { ProductCheckoutPlaceholderView } from '../cart-line/ProductCheckoutPlaceholderView';
import {
  type CartLineHandlers,
  ProductCheckoutType,
  ProductCheckoutView,
} from '../cart-line/ProductCheckoutView';
import { CartEmpty } from './CartEmpty';
import { CartInformation } from './CartInformation';
import { CartProductCannotProcessView } from './CartProductCannotProcessView';
import type { CartData } from './useCartData';

interface Props extends CartLineHandlers {
  cart: CartData;
  /** Neither the bottom bar nor the tab bar lies below it. */
  hasInset: boolean;
  /** Drawn below the lines. */
  children: ReactNode;
}

/**
 * The rest props hold just the line handlers, so a prop added to Props must be taken out here or
 * it will be spread onto each line.
 */
export function CartContent({ cart, hasInset, children, ...handlers }: Props) {
  const { split, memberType } = cart;
  const list = useRef<ListHandle<CartLineSplitEntry>>(null);
  // A ref and not state: the height is read only when the notice is pressed, so a new measurement
  // need not redraw the list.
  const informationHeight = useRef(0);
  const drawDistance = useDrawDistance(split !== undefined);
  const bottomPadding = useBottomPadding();
  // A split that is still undefined counts as having no unavailable lines.
  const hasUnavailable = Boolean(split?.notActive.length || split?.emptyStock.length);

  function scrollToUnavailable() {
    // The ref is empty until the list mounts, and the list is mounted anew when its key changes.
    if (!list.current) return;
    // The footer starts where the lines end, and the unavailable section follows the announcements
    // in it. With lines starting at 60, 600 of lines and 100 of announcements, the target is 760.
    const endOfLines = list.current.getFirstItemOffset() + list.current.getChildContainerDimensions().height;
    list.current.scrollToOffset({ offset: endOfLines + informationHeight.current, animated: true });
  }

  // The tier warning needs a split, so it never stands beside NoLines, which has a retry of its
  // own for a failed read.
  const header = (
    <>
      {hasUnavailable && (
        <View style={styles.notice}>
          <ErrorView
            disableFlex
            message={translate('cart.any_process_cant_product')}
            rightText={translate('see')}
            rightTextStyle={styles.link}
            rightAction={scrollToUnavailable}
          />
        </View>
      )}
      {split && cart.hasTierFailed && (
        <RetryView message={translate('detail_product.tier_unknown')} onRetry={cart.onRefresh} />
      )}
      {!split && <NoLines cart={cart} />}
    </>
  );
  // The unavailable section gets only the delete and stock handlers, because its lines have no
  // checkbox, stepper or working product link.
  const footer = (
    <>
      <View
        onLayout={({ nativeEvent }) => {
          // The wrapper stays mounted without announcements, so its height then drops to 0 and no
          // old height is added to the scroll target.
          informationHeight.current = nativeEvent.layout.height;
        }}
      >
        {Boolean(split?.available.length) && <CartInformation />}
      </View>
      <CartProductCannotProcessView
        dataEmptyStock={split?.emptyStock}
        dataNotActive={split?.notActive}
        onDeleteClick={handlers.onDeleteClick}
        onInfoStockClick={handlers.onInfoStockClick}
        style={styles.spaced}
      />
      <AfterFirstDraw>{children}</AfterFirstDraw>
    </>
  );

  return (
    <List
      // Emptied by an order and filled again, the same list has been seen to draw no line.
      key={String(cart.lines.length > 0)}
      ref={list}
      testID="listCart"
      data={split?.available ?? []}
      drawDistance={drawDistance}
      keyExtractor={({ data }) => data.productSKU.id}
      renderItem={({ item: { data } }) => (
        <ProductCheckoutView
          {...handlers}
          testID="viewCartLine"
          type={ProductCheckoutType.AVAILABLE}
          data={data}
          memberType={memberType}
          style={styles.spaced}
        />
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshing={cart.isRefreshing}
      onRefresh={cart.onRefresh}
      contentContainerStyle={hasInset && bottomPadding}
    />
  );
}

/** A cart that could not be read is neither empty nor still loading. */
function NoLines({ cart }: Pick<Props, 'cart'>) {
  // Checked before the line count, since a failed read may also leave zero lines and would then
  // pass for an empty cart.
  if (cart.failure) return <RetryView message={cart.failure.message} onRetry={cart.onRefresh} />;
  // Lines without a split are still being sorted into available and unavailable, hence the
  // placeholder.
  return cart.lines.length === 0 ? <CartEmpty /> : <ProductCheckoutPlaceholderView />;
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: theme.space.large,
    paddingBottom: theme.space.medium,
    backgroundColor: Colors.white,
  },
  link: { color: Colors.blue500 },
  spaced: { marginTop: theme.space.small },
});
