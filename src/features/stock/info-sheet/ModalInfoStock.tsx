/*
 * Shows a product block above an accordion of branch groups in a bottom sheet whose height is
 * computed from what is open. The open index picks both the rows that are drawn and the rows that
 * are counted for the height, while the product block reports its own laid-out height back.
 * Reminders are not sent from here: a bell press goes to the parent with the branch id, and the
 * parent's success flag comes back as a toast.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertMessage, type AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { type LoadFailure, RetryView } from '@/components/feedback/RetryView';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { NO_IMAGE } from '@/config/constants';
import type { CheckoutStockInfo } from '@/features/product/useProductStock';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { GroupHeader } from '../GroupHeader';
import { StockInfoRow } from './StockInfoRow';

const EMPTY_HEIGHT = 300;
/**
 * Room counted for one `StockInfoRow`. The row sets its real height and margins in its own styles,
 * so a change there has to be matched here.
 */
const ROW_HEIGHT = 45;
const HEADERS_HEIGHT = 130;

export interface StockSheetProduct {
  id?: string;
  product?: { name?: string | null } | null;
  images?: readonly { medium?: string | null }[] | null;
}

interface Props {
  isLoading?: boolean;
  dataStocks?: readonly CheckoutStockInfo[];
  /** Why there are no stocks. */
  failure?: LoadFailure;
  productSku?: StockSheetProduct | null;
  showSuccessMessage?: boolean;
  onClose: () => void;
  onPressRemindMe: (stockBranchId: string) => void;
}

/** One SKU's stock at every branch. */
export function ModalInfoStock(props: Props) {
  const {
    isLoading,
    dataStocks = [],
    failure,
    productSku,
    showSuccessMessage,
    onClose,
    onPressRemindMe,
  } = props;
  const [openIndex, setOpenIndex] = useState(0);
  // 60 stands in until `ProductBlock` has been laid out, and it stays as long as no `productSku`
  // is given, because the block is then not rendered.
  const [productHeight, setProductHeight] = useState(60);
  const toast = useRef<AlertMessageHandle>(null);

  // Runs after mounting and when the flag changes, so a flag that stays true shows one toast. The
  // next toast needs it to go to false and back to true.
  useEffect(() => {
    if (showSuccessMessage)
      toast.current?.showAlert({ imageType: 'Success', message: translate('remindme.success') });
  }, [showSuccessMessage]);

  const openGroup = dataStocks[openIndex];
  // With 3 open rows and a product block of 60 this gives 130 + 60 + 3 * 45 = 325. When no group
  // has the open index, as before the stocks arrive, the fixed height leaves room for the loader
  // or the retry view.
  const height = openGroup
    ? HEADERS_HEIGHT + productHeight + openGroup.items.length * ROW_HEIGHT
    : EMPTY_HEIGHT;

  return (
    <>
      <BottomSheet
        title={translate('product_list.stock_status')}
        size={{ height }}
        fitToScreen
        onClose={onClose}
      >
        <View style={styles.content}>
          {productSku && <ProductBlock sku={productSku} onHeight={setProductHeight} />}
          {failure && <RetryView {...failure} style={styles.failure} />}
          {isLoading ? (
            <LoadingIndicator style={styles.loading} />
          ) : (
            dataStocks.map(({ name, items }, index) => (
              <View key={name}>
                <GroupHeader name={name} isOpen={index === openIndex} onPress={() => setOpenIndex(index)} />
                {index === openIndex &&
                  items.map((item) => (
                    <StockInfoRow
                      key={item.stockBranchId}
                      item={item}
                      onPressBell={() => onPressRemindMe(item.stockBranchId)}
                    />
                  ))}
              </View>
            ))
          )}
        </View>
      </BottomSheet>
      <AlertMessage ref={toast} />
    </>
  );
}

/**
 * `onLayout` fires again when the block's size changes, for example when a longer name takes a
 * second line, so the sheet's height follows it.
 */
function ProductBlock({ sku, onHeight }: { sku: StockSheetProduct; onHeight: (height: number) => void }) {
  return (
    <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)} style={styles.product}>
      <Picture source={sku.images?.[0]?.medium || NO_IMAGE.medium} size={75} style={styles.picture} />
      <View style={styles.productTexts}>
        <AppText font="base14PoppinsMedium" color={Colors.black} numberOfLines={2}>
          {sku.product?.name || '-'}
        </AppText>
        <AppText font="base12Regular" color={Colors.black500}>
          SKU: <Span face="OpenSansBold">{sku.id || '-'}</Span>
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.space.large },
  failure: { marginHorizontal: 0 },
  loading: { height: 130 },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    paddingVertical: theme.space.small,
  },
  picture: { borderRadius: theme.radius.xl },
  productTexts: { flex: 1, gap: theme.space.xxs },
});
