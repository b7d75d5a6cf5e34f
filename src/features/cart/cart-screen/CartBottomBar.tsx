/*
 * Draws the bar with the select-all box, the total of the ticked lines and the checkout button.
 * Totals, tick state and disabled states are worked out from lines on each render through the cart
 * rules, so they cannot drift from the cart. Presses and the measured height go to the parent,
 * which must pass new lines for a tick to show.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { ErrorView } from '@/components/feedback/ErrorView';
import { StackView } from '@/components/layout/StackView';
import { CheckBox3, type CheckBoxStatus } from '@/components/selection/CheckBox3';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import type { MemberType } from '@/graphql/generated/schema';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { CartMirrorLine } from '@/state/cart/cart';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import {
  calculateTotalPrice,
  countCartTotalQty,
  hasSelected,
  isCanBuy,
  isEnableAll,
  isSelectAll,
  selectedLines,
} from '../cartRules';

interface Props {
  lines: readonly CartMirrorLine[];
  memberType: MemberType | null | undefined;
  /** No tab bar lies below it. */
  hasInset: boolean;
  /**
   * Puts the button in its loading state; whether it is disabled depends on the lines alone.
   */
  isWaiting: boolean;
  /**
   * Gets true unless the box is fully ticked: a press on a partly ticked cart selects the rest,
   * and only a press on a full one clears it.
   */
  onSelectAll: (value: boolean) => void;
  onCheckout: () => void;
  /**
   * Called after the first layout and again when the height changes, as when the error row appears
   * or the button wraps. The height includes the bottom padding.
   */
  onHeight: (height: number) => void;
}

/**
 * The full check comes first: a fully ticked cart also has ticked lines, and would otherwise show
 * as partly ticked.
 */
function statusOf(lines: Props['lines']): CheckBoxStatus {
  if (isSelectAll(lines)) return 'checked';
  return hasSelected(lines) ? 'indeterminate' : 'unchecked';
}

export function CartBottomBar({
  lines,
  memberType,
  hasInset,
  isWaiting,
  onSelectAll,
  onCheckout,
  onHeight,
}: Props) {
  // The hook runs on every render, as React requires; hasInset decides only whether its style is
  // applied.
  const bottomPadding = useBottomPadding(theme.space.medium);
  // Drives the recap too: with nothing ticked it shows only the select-all label, otherwise the
  // count and price of the ticked lines.
  const status = statusOf(lines);
  return (
    <StackView
      style={[styles.bar, hasInset && bottomPadding]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {!isCanBuy(lines) && <ErrorView disableFlex message={translate('cart.no_selected_product')} />}
      <StackView direction="row" align="center" style={styles.row}>
        <CheckBox3
          testID="cbSelectAll"
          accessibilityLabel={translate('cart.select_all')}
          status={status}
          disabled={!isEnableAll(lines)}
          onPress={() => onSelectAll(status !== 'checked')}
        />
        <View style={styles.recap}>
          {status === 'unchecked' ? (
            <AppText>{translate('cart.select_all')}</AppText>
          ) : (
            <>
              <AppText font="base12Regular" color={theme.colors.font.tertiary}>
                {`${translate('cart.total')} `}
                <Span>
                  {translate('cart.total_count', { count: countCartTotalQty(selectedLines(lines)) })}
                </Span>
              </AppText>
              <AppText testID="txtCartTotal" font="base14PoppinsSemiBold" color={theme.colors.font.primary}>
                {formatRupiah(calculateTotalPrice(lines, memberType))}
              </AppText>
            </>
          )}
        </View>
        <SkyButton
          testID="btnCheckout"
          disabled={!isCanBuy(lines)}
          loading={isWaiting}
          onPress={onCheckout}
          style={styles.button}
          styleText={styles.buttonText}
        >
          {translate('cart.checkout')}
        </SkyButton>
      </StackView>
    </StackView>
  );
}

/**
 * Spare width in a shared row goes two parts to the recap and one to the button: 90 points split
 * into 60 and 30. Once wrapped, the button grows to fill its own row.
 */
const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
    borderTopWidth: theme.borderWidths.small,
    borderTopColor: theme.colors.neutral[50],
    backgroundColor: theme.colors.white,
  },
  // On a narrow phone, or with a large font, the button takes a row of its own.
  row: { flexWrap: 'wrap' },
  recap: { flexGrow: 2 },
  button: { flexGrow: 1, height: 40, paddingHorizontal: theme.space.xxs },
  buttonText: { lineHeight: 17 },
});
