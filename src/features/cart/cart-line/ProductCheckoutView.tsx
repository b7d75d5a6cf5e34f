/*
 * Draws one cart line from a CartMirrorLine: picture, name, variant chips, SKU and weight, price,
 * stock link, delete button and quantity stepper. The type decides which of these appear and which
 * can be pressed. The line keeps no state of its own: ticks, quantities and deletions go out
 * through the handlers, and the screen changes only when new data comes back in.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { CheckBox3 } from '@/components/selection/CheckBox3';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { NO_IMAGE } from '@/config/constants';
import type { MemberType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { CartMirrorLine } from '@/state/cart/cart';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { skuCodeOf } from '../cartRules';
import { LinePrice } from './LinePrice';
import { QuantityStepper } from './QuantityStepper';
import { VariantView } from './VariantView';
import { variantChips } from './variantChips';

/**
 * AVAILABLE has everything. STOCK_EMPTY loses the checkbox, the stepper and the way to the
 * product, but keeps the price and the stock link. NOT_ACTIVE loses those two as well. Delete
 * stays for all three, so a line can still be removed.
 */
export enum ProductCheckoutType {
  /**
   * Being 0, this value is falsy, so a type has to be compared and not tested for truth.
   */
  AVAILABLE = 0,
  NOT_ACTIVE = 1,
  STOCK_EMPTY = 2,
}

/**
 * A handler left out makes its press do nothing. Lines are named by the code from skuCodeOf, not
 * by productSKU.id, which the lists use as their key.
 */
export interface CartLineHandlers {
  onClick?: (skuCode: string) => void;
  /**
   * isTicked is the state asked for, the opposite of data.selected; a line whose selected is not
   * set reports true.
   */
  onCheckChange?: (skuCode: string, isTicked: boolean) => void;
  onInfoStockClick?: (skuCode: string) => void;
  /**
   * Gets the whole line, where the other handlers get only its code.
   */
  onDeleteClick?: (line: CartMirrorLine) => void;
  /**
   * The quantity has already been held between 1 and MAX_INPUT_QTY, and differs from the one in
   * data.
   */
  onUpdateItem?: (skuCode: string, quantity: number) => void;
}

interface Props extends CartLineHandlers {
  type: ProductCheckoutType;
  data: CartMirrorLine;
  memberType?: MemberType | null;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const { font } = theme.colors;

/**
 * memo compares props by reference, so a line changed in place is not redrawn: an update must
 * bring a new data object. Handlers need a stable identity too, or each render of the parent
 * redraws the line.
 */
export const ProductCheckoutView = memo(function ProductCheckoutView(props: Props) {
  const { type, data, memberType, style, testID } = props;
  // product and images may be missing. The name then falls back to '-', the weight to '0 Kg' and
  // the picture to NO_IMAGE.
  const { product, images, prices } = data.productSKU;
  // Also the stepper's key: when the code changes, a fresh stepper is mounted and a half-edited
  // field does not carry over to another SKU.
  const skuCode = skuCodeOf(data);
  // The name alone does not tell two colours apart.
  const spokenName = [product?.name, ...variantChips(data.productSKU)].join(' ');
  const isAvailable = type === ProductCheckoutType.AVAILABLE;
  // Shared by the picture and the name, which lead to the same product. The picture is hidden from
  // screen readers, so they meet one link and not two.
  const toProduct = { disabled: !isAvailable, onPress: () => props.onClick?.(skuCode) };
  const factColor = isAvailable ? font.tertiary : font.quaternary;

  return (
    <StackView testID={testID} style={[styles.line, style]}>
      <StackView direction="row" spacing={theme.space.medium} align="flex-start">
        {isAvailable && (
          <CheckBox3
            testID="cbProduct"
            accessibilityLabel={spokenName}
            status={data.selected ? 'checked' : 'unchecked'}
            onPress={() => props.onCheckChange?.(skuCode, !data.selected)}
          />
        )}
        <TouchableOsResponsive {...toProduct} accessible={false} style={!isAvailable && styles.faded}>
          <Picture
            testID="imgProduct"
            source={images?.[0]?.large || NO_IMAGE.large}
            size={75}
            style={styles.picture}
          />
        </TouchableOsResponsive>
        <StackView spacing={theme.space.xxs} style={styles.details}>
          <TouchableOsResponsive {...toProduct} role="link">
            <AppText
              testID="txtProductName"
              color={isAvailable ? font.primary : font.quaternary}
              numberOfLines={2}
              ellipsizeMode="middle"
            >
              {product?.name || '-'}
            </AppText>
          </TouchableOsResponsive>
          <VariantView dataProductSKU={data.productSKU} disable={!isAvailable} />
          <StackView direction="row" spacing={theme.space.medium} style={styles.facts}>
            <Fact testID="txtSkuCode" label="SKU" value={skuCode || '-'} color={factColor} />
            <Fact
              testID="txtWeight"
              label="Berat"
              value={`${product?.weight?.value ?? 0} ${product?.weight?.unit || 'Kg'}`}
              color={factColor}
            />
          </StackView>
          {type !== ProductCheckoutType.NOT_ACTIVE && (
            <>
              <LinePrice prices={prices} memberType={memberType} isGreyed={!isAvailable} />
              <TouchableOsResponsive
                role="button"
                onPress={() => props.onInfoStockClick?.(skuCode)}
                style={styles.stockLink}
              >
                <Picture source={Images.infoOutline} size={14} tint={font.interactive} />
                <AppText
                  testID="txtInfoStock"
                  font="base12Regular"
                  color={font.interactive}
                  style={styles.shrinking}
                >
                  {translate('detail_product.show_stock')}
                </AppText>
              </TouchableOsResponsive>
            </>
          )}
        </StackView>
      </StackView>
      <StackView testID="viewQtyCalculator" direction="row" spacing={theme.space.medium} justify="flex-end">
        <TouchableImageView
          testID="btnDelete"
          accessibilityLabel={`Hapus ${spokenName}`}
          source={Images.delete}
          onPress={() => props.onDeleteClick?.(data)}
          style={styles.delete}
        />
        {isAvailable && (
          <QuantityStepper
            key={skuCode}
            quantity={data.quantity}
            onChange={(quantity) => props.onUpdateItem?.(skuCode, quantity)}
          />
        )}
      </StackView>
    </StackView>
  );
});

/**
 * All four props are required strings, so the caller supplies the fallback for a missing value.
 * Only the value is set in semi-bold.
 */
function Fact({ testID, label, value, color }: Record<'testID' | 'label' | 'value' | 'color', string>) {
  return (
    <AppText testID={testID} font="base10Regular" color={color}>
      {`${label}: `}
      <Span face="OpenSansSemiBold">{value}</Span>
    </AppText>
  );
}

/**
 * details takes the width left beside the picture, so a long name wraps inside it. stockLink
 * aligns itself to the start, which keeps its touch area as wide as its content and not the whole
 * column.
 */
const styles = StyleSheet.create({
  line: { padding: theme.space.large, backgroundColor: theme.colors.white },
  picture: { borderRadius: theme.radius.large },
  faded: { opacity: 0.4 },
  details: { flex: 1 },
  facts: { flexWrap: 'wrap', rowGap: 0 },
  stockLink: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: theme.space.xxs },
  shrinking: { flexShrink: 1 },
  delete: { width: 34, height: 34 },
});
