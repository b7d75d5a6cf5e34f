/*
 * Shows what the order costs, with a breakdown that folds out, a dropship box for stores that
 * allow it, and the checkout button. The total is worked out on each render from the subtotal and
 * the fee, so it follows the dropship switch without a call of its own. Whether the breakdown is
 * open is the one state kept here; the dropship choice and the checkout itself belong to the
 * parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { BottomBar } from '@/components/layout/BottomBar';
import { StackView } from '@/components/layout/StackView';
import { Line } from '@/components/layout/separators';
import { Icon } from '@/components/media/Icon';
import { CheckBox } from '@/components/selection/CheckBox';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { amountText, formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { Store } from '@/navigation/params/checkout';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

interface Props {
  /** These two are absent until the shop has priced the lines. */
  subtotalPrice?: number;
  totalItem?: number;
  /**
   * When missing, the box is hidden and the fee counts as 0.
   */
  dropship?: Store['dropship'];
  /**
   * The fee is added on this flag alone, without a look at `isAllow`, so the parent must keep the
   * two in step.
   */
  isDropship: boolean;
  onToggleDropship: () => void;
  /**
   * Kept apart from `isValidating`: this one disables the button, the other shows it as busy.
   */
  canCheckout: boolean;
  isValidating: boolean;
  onCheckout: () => void;
}

/**
 * Must stand above `styles`, which reads `font` as soon as the module loads.
 */
const { font } = theme.colors;

export function DetailFooter({ subtotalPrice, totalItem, dropship, isDropship, ...props }: Props) {
  // Starts folded, and folds again if the parent unmounts the footer.
  const [isExpanded, setIsExpanded] = useState(false);
  const dropshipFee = dropship?.fee ?? 0;
  // An unknown subtotal stays undefined, because adding the fee to it would give NaN. A subtotal
  // of 50000 with a fee of 2000 gives 52000 with dropship and 50000 without.
  const total = subtotalPrice === undefined ? undefined : subtotalPrice + (isDropship ? dropshipFee : 0);

  return (
    <BottomBar testID="viewFooterContainer" style={styles.footer}>
      {isExpanded && (
        <StackView testID="viewExpandedDetail">
          <CostRow id="totalRow" title={`Total Produk (${totalItem ?? '-'} Pcs)`} amount={subtotalPrice} />
          {isDropship && (
            <CostRow id="dropshipRow" title={translate('checkout_detail.dropship')} amount={dropshipFee} />
          )}
          <Line />
        </StackView>
      )}
      {dropship?.isAllow && (
        <CheckBox
          testID="checkboxDropship"
          label={`Dropship (+${formatRupiah(dropshipFee)})`}
          checked={isDropship}
          onChange={props.onToggleDropship}
          checkboxStyle={styles.box}
          labelStyle={styles.boxLabel}
        />
      )}
      <StackView direction="row" align="center" style={styles.total}>
        <View>
          <Touchable
            testID="btnExpandFooter"
            role="button"
            aria-expanded={isExpanded}
            hitSlop={theme.space.small}
            onPress={() => setIsExpanded(!isExpanded)}
            style={styles.expander}
          >
            <AppText testID="txtTitleTotal" font="base12Regular" color={font.tertiary}>
              {translate('checkout_detail.total_pesanan')}
            </AppText>
            <Icon name={isExpanded ? 'expand-less' : 'expand-more'} size={18} color={font.tertiary} />
          </Touchable>
          <AppText testID="txtTotal" font="base16PoppinsSemiBold">
            {amountText(total)}
          </AppText>
        </View>
        <SkyButton
          testID="btnCheckout"
          disabled={!props.canCheckout}
          loading={props.isValidating}
          onPress={props.onCheckout}
          style={styles.checkout}
        >
          Checkout
        </SkyButton>
      </StackView>
    </BottomBar>
  );
}

/**
 * `id` ends up in three test IDs: `totalRow` gives `viewtotalRow`, `txtlefttotalRow` and
 * `txtRighttotalRow`, so renaming it breaks tests that look for them. An undefined `amount` goes
 * to `amountText` as it is, like the total above.
 */
function CostRow({ id, title, amount }: { id: string; title: string; amount?: number }) {
  return (
    <StackView testID={`view${id}`} direction="row" justify="space-between">
      <AppText testID={`txtleft${id}`} font="base12Regular" color={font.tertiary} style={styles.costTitle}>
        {title}
      </AppText>
      <AppText testID={`txtRight${id}`} font="base12SemiBold">
        {amountText(amount)}
      </AppText>
    </StackView>
  );
}

/**
 * The total row may wrap on a narrow screen, and the automatic left margin keeps the button at the
 * right edge even on a line of its own. `costTitle` shrinks so that a long title does not push the
 * amount out of its row.
 */
const styles = StyleSheet.create({
  footer: { gap: theme.space.small },
  box: { width: 20, height: 20 },
  boxLabel: { ...Fonts.style.base12Regular, color: font.secondary },
  expander: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxxs },
  costTitle: { flexShrink: 1 },
  total: { flexWrap: 'wrap' },
  checkout: { width: 140, height: 42, marginLeft: 'auto' },
});
