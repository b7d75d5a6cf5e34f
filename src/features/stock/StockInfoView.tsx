/*
 * Builds the details of one branch: its stock status with any dates, then how to buy there. The
 * ways of buying come from two independent sources, the branch record and the store, and each adds
 * its own block when present. datesOf picks the date lines, while BuyingMethods, OnlineMethod and
 * Method nest to give both blocks the same look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { BRANCH_ONLINE } from '@/config/constants';
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import { dateFromResponseToWithSpaceFormat } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { type BranchStock, type ProductStore, stockStatusOf } from './branchStock';

interface Props {
  stock: BranchStock;
  branch?: StockBranchRecord | null;
  store?: ProductStore | null;
  /**
   * Receives the branch's readableId, not its numeric or group id.
   */
  onContactPress: (readableId: string) => void;
  onClose: () => void;
}

/** Explains one branch's stock and the ways of buying there. The caller puts it in a sheet. */
export function StockInfoView(props: Props) {
  const { stock, branch, store, onContactPress, onClose } = props;
  const status = stockStatusOf(stock);
  // The record wraps the branch proper. Without a record, place is undefined, both selling flags
  // are falsy and the branch's block is left out.
  const place = branch?.branch;
  // Online buying needs the shopping method and at least one delivery service. The comparison with
  // 0 matters: a bare length of 0 would be rendered as text outside a Text element, which React
  // Native rejects.
  const sellsOnline = place?.shoppingMethod?.online && place.onlineDeliveries.length > 0;
  const sellsInStore = place?.shoppingMethod?.pickUpStore;

  return (
    <View style={styles.page}>
      <View style={[styles.block, styles.stock]}>
        <Picture source={Images.location} size={20} />
        <View style={styles.fill}>
          <AppText font="base14PoppinsMedium" numberOfLines={1}>
            {stock.name}
          </AppText>
          <AppText testID={status.testID} font="base12SemiBold" color={status.color}>
            {status.text}
          </AppText>
        </View>
        <View>
          {datesOf(props).map((line) => (
            <AppText key={line} font="base11Regular" color={Colors.black400} align="right">
              {line}
            </AppText>
          ))}
        </View>
      </View>
      {place && (sellsOnline || sellsInStore) && (
        <BuyingMethods>
          {sellsOnline && <OnlineMethod deliveries={place.onlineDeliveries} />}
          {sellsOnline && sellsInStore && <Line paddingStart={theme.space.large} />}
          {sellsInStore && (
            <Method
              title={translate('buying_method.offline')}
              message={translate('buying_method.offline_message')}
              onPressLink={() => {
                // The sheet is asked to close before the contact action runs, so whatever that
                // action opens does not start underneath it.
                onClose();
                onContactPress(place.readableId);
              }}
            />
          )}
        </BuyingMethods>
      )}
      {store && (
        <BuyingMethods>
          <OnlineMethod deliveries={store.deliveries} />
        </BuyingMethods>
      )}
    </View>
  );
}

/**
 * Collects zero to three lines, each used as its own React key, so no two may read the same. With
 * stockRemaining 0, lastStockAt set and no stockAvailableAt, the result is the single sold line.
 * With stockRemaining 3, neither stock date is shown, even if both are set.
 */
function datesOf({ stock, branch, store }: Props): string[] {
  const { stockRemaining, stockStatus, lastStockAt, stockAvailableAt } = stock;
  const dated = (seconds: number) => ({ date: dateFromResponseToWithSpaceFormat(seconds, true) });
  const lines: string[] = [];
  // The strict comparison with 0 leaves out a branch whose remaining stock is unknown, and a
  // missing or zero time gives no line.
  if (stockRemaining === 0 && lastStockAt) lines.push(translate('stock.sold_at', dated(lastStockAt)));
  // The restock date also needs a branch record other than BRANCH_ONLINE, so a stock passed with
  // only a store never shows it.
  if (stockRemaining === 0 && stockAvailableAt && branch && branch.id !== BRANCH_ONLINE)
    lines.push(translate('stock.available_at', dated(stockAvailableAt)));
  // Independent of the remaining stock: a pre-order shows the store's lead time, such as min 3 and
  // max 5, provided the store has one.
  if (stockStatus === 'PRE_ORDER' && store?.leadTime) {
    const { min, max } = store.leadTime;
    lines.push(translate('detail_product.preorder_duration', { min, max }));
  }
  return lines;
}

function BuyingMethods({ children }: { children: ReactNode }) {
  return (
    <View style={styles.block}>
      <AppText font="base14PoppinsSemiBold">{translate('buying_method.title')}</AppText>
      {children}
    </View>
  );
}

/**
 * Takes just the logos, so the deliveries of a branch and of a store both fit. Each logo is also
 * the key and must occur once in the list.
 */
function OnlineMethod({ deliveries }: { deliveries: readonly { logo: string }[] }) {
  return (
    <Method title={translate('buying_method.online')} message={translate('buying_method.online_message')}>
      <View style={styles.logos}>
        {deliveries.map(({ logo }) => (
          <Picture key={logo} source={logo} width={50} height={16} />
        ))}
      </View>
    </Method>
  );
}

interface MethodProps {
  title: string;
  message: string;
  /**
   * When given, a link is added at the end of the message, inside the same text so that it wraps
   * with it. In this view only in-store buying passes it.
   */
  onPressLink?: () => void;
  children?: ReactNode;
}

function Method({ title, message, onPressLink, children }: MethodProps) {
  return (
    <View style={styles.method}>
      <AppText font="base13SemiBold">•</AppText>
      <View style={styles.fill}>
        <AppText font="base13SemiBold">{title}</AppText>
        <AppText font="base12Regular" color={Colors.black500} lineHeight={18}>
          {message}
          {onPressLink && (
            <Span role="link" color={Colors.blue500} onPress={onPressLink}>
              {translate('buying_method.offline_message_here')}
            </Span>
          )}
        </AppText>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: theme.space.small, backgroundColor: Colors.gray10 },
  block: { gap: theme.space.small, padding: theme.space.large, backgroundColor: Colors.white },
  stock: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1, gap: theme.space.xxxs },
  method: { flexDirection: 'row', gap: theme.space.small },
  logos: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.small, marginTop: theme.space.xxs },
});
