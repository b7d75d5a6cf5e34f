/*
 * Draws the bar below the payment step: a total that unfolds into its deposit and bank shares, and
 * the button that pays. The amounts arrive as props and are divided by splitPayment; the only
 * state kept here is whether the shares are unfolded. Whether paying is allowed is the caller's
 * decision.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { BottomBar } from '@/components/layout/BottomBar';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { ShareRow } from '@/features/checkout/paymentRows';
import { sectionStyles } from '@/features/orders/views/Section';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { splitPayment } from './paymentAmounts';

interface Props {
  /** Absent until it is known whether there is any. */
  useDeposit?: boolean;
  /** The amount to pay. Absent while a part of it is on its way. */
  total?: number;
  /**
   * The balance that the split draws on. It has no effect while useDeposit is false.
   */
  currentDepositAmount: number;
  detailOpened?: boolean;
  /**
   * Not derived from total, so the caller has to set it while the amount is still unknown.
   */
  disableButton: boolean;
  onPressPay: () => void;
}

export function CheckoutPaymentBottom({
  useDeposit,
  total,
  currentDepositAmount,
  detailOpened = false,
  disableButton,
  onPressPay,
}: Props) {
  // useState reads detailOpened on the first render alone, so later changes are copied in by
  // useOnChange. Between such changes the customer's own taps decide.
  const [isOpen, setOpen] = useState(detailOpened);
  useOnChange(detailOpened, setOpen);
  // Compared with undefined because a total of 0 and a useDeposit of false are known values. Until
  // both are known an unfolded bar lists no shares. With 150,000 to pay, a balance of 149,999 and
  // the deposit in use, it lists 140,000 from the deposit and 10,000 by bank.
  const isKnown = total !== undefined && useDeposit !== undefined;
  const shares = isOpen && isKnown ? splitPayment(total, currentDepositAmount, useDeposit) : [];

  return (
    <BottomBar style={styles.bar}>
      {shares.map((share) => (
        <ShareRow key={share.means} {...share} testID={share.means.toLowerCase()} />
      ))}
      <Touchable
        testID="toggleDetail"
        role="button"
        aria-expanded={isOpen}
        hitSlop={theme.space.small}
        onPress={() => setOpen(!isOpen)}
        style={[sectionStyles.inline, styles.total]}
      >
        <Icon name={isOpen ? 'keyboard-arrow-down' : 'keyboard-arrow-up'} color={Colors.black500} />
        <AppText font="base14SemiBold" style={styles.caption}>
          {translate('payment.total')}
        </AppText>
        <AppText testID="txtAmountToPay" font="base16SemiBold" style={styles.amount}>
          {formatRupiah(total)}
        </AppText>
      </Touchable>
      <TouchableOsResponsive
        testID="buttonPay"
        role="button"
        disabled={disableButton}
        onPress={onPressPay}
        style={[sectionStyles.inline, styles.button, disableButton && styles.disabled]}
      >
        <Picture testID="secureImage" source={Images.secureIcon} size={18} />
        <AppText testID="buttonTitle" font="base14Bold" color={Colors.white}>
          Bayar
        </AppText>
      </TouchableOsResponsive>
    </BottomBar>
  );
}

/**
 * The total's row may wrap; the automatic left margin keeps the amount at the right edge even on a
 * line of its own.
 */
const styles = StyleSheet.create({
  bar: { gap: theme.space.medium },
  total: { flexWrap: 'wrap' },
  caption: { flexGrow: 1 },
  amount: { marginLeft: 'auto' },
  button: {
    height: Metrics.button.height,
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: Colors.blue500,
  },
  disabled: { backgroundColor: Colors.gray30 },
});
