/*
 * Shows how much to transfer, until when and to which banks, followed by a button that opens the
 * payment steps. The total is formatted once and that text is cut in two, so that its last digits,
 * the unique code, can be coloured and quoted in the rules. Copying the amount and copying from
 * the bank card both go through `onCopyPress`. The one piece of local state is whether the sheet
 * with the steps is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoView } from '@/components/feedback/InfoView';
import { Dash, Line } from '@/components/layout/separators';
import { InfoBottomSheet } from '@/components/sheets/InfoBottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { DateUtils } from '@/i18n/dates';
import { amountText } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { BankCard, type BankCardProps } from './BankCard';
import { CopyButton } from './CopyButton';
import { Deadline } from './Deadline';
import { Label, Section, type SectionProps, sectionStyles } from './Section';

/**
 * Sets both where the formatted amount is cut and the number named in the unique code rule, so the
 * two stay in step.
 */
const UNIQUE_CODE_DIGITS = 2;

/**
 * One entry is an element, because part of it is bold. It carries a key since it sits in an array
 * with the other steps.
 */
const HOW_TO_PAY = [
  'Transfer melalui ATM, Internet Banking, atau Mobile Banking Anda.',
  'Pilih tujuan transfer dari salah satu bank dan nomor rekening yang tertera.',
  <Span key="amount">
    Masukkan jumlah transfer disertai dengan <Span face="OpenSansBold">kode unik.</Span>
  </Span>,
  'Pembayaran Anda terverifikasi secara otomatis apabila disertai dengan kode unik.',
];

interface Props extends SectionProps, BankCardProps {
  /** The amount to transfer, unique code included. */
  total?: number | null;
  /** Unix seconds. */
  limitTime?: number | null;
  /**
   * Drops the section's top padding along with the horizontal one; just the bottom padding stays.
   */
  removeHorizontalGap?: boolean;
  /**
   * Adds the rule about the unique code to the list. The last digits of the amount are coloured
   * either way.
   */
  withUniqueCode?: boolean;
  /**
   * Swaps the closing sentence for one without a link, which leaves `onConfirmationPress` with
   * nothing to trigger it.
   */
  hideConfirmText?: boolean;
  onConfirmationPress?: () => void;
}

/**
 * Both `limitTime` null and 0 hide the deadline column, as the check is for a truthy value.
 */
export function PaymentBankTransferSectionView({ total, limitTime, onCopyPress, ...props }: Props) {
  const [isHowToPayOpen, setHowToPayOpen] = useState(false);
  // Tests the type and not truthiness, so a total of 0 still counts as known. With null or
  // undefined the copy button and the unique code rule are left out, as there is no number to copy
  // or quote.
  const isKnown = typeof total === 'number';
  const amount = amountText(total);
  // Works on the formatted text, so it relies on amountText ending in the digits themselves. For a
  // text ending in 150.023 the code is 23 and the part before it ends in 150.0. The copy button
  // uses String(total) instead, which gives 150023 without separators.
  const code = amount.slice(-UNIQUE_CODE_DIGITS);
  const codeRule = translate('pembayaran.bank_transfer_pay_info_unique_code', {
    num: UNIQUE_CODE_DIGITS,
    code,
  });
  // The unique code rule comes first when it applies; the two general rules always follow.
  const rules = [
    ...(props.withUniqueCode && isKnown ? [codeRule] : []),
    translate('pembayaran.bank_transfer_pay_info_1'),
    translate('pembayaran.bank_transfer_pay_info_2'),
  ];

  return (
    <View testID={props.testID} style={[styles.block, props.style]}>
      <Section style={props.removeHorizontalGap && styles.bottomInsetOnly}>
        <View style={[sectionStyles.spread, styles.wrapping]}>
          <View style={styles.amount}>
            <Label testID="txtTitle" text={translate('pembayaran.bank_transfer_pay_title')} />
            <View style={sectionStyles.inline}>
              <AppText testID="txtNominal" font="base18SemiBold" numberOfLines={1}>
                {amount.slice(0, -UNIQUE_CODE_DIGITS)}
                <Span color={Colors.orange500}>{code}</Span>
              </AppText>
              {isKnown && (
                <CopyButton
                  testID="btnNominalCopy"
                  text={String(total)}
                  label="Nominal"
                  onCopy={onCopyPress}
                />
              )}
            </View>
          </View>
          {limitTime ? (
            <View style={sectionStyles.stackAtEnd}>
              <Label testID="txtLimitPayment" text={translate('pembayaran.bank_transfer_pay_limit_time')} />
              <Deadline testID="txtLimitPaymentValue" text={DateUtils.convertToLimitTime(limitTime)} />
            </View>
          ) : null}
        </View>
        <InfoView showInfoIcon disableFlex data={[{ item: rules }]} />
        <Dash dashWidth={2} />
        <Label testID="txtBankListTitle" text={translate('pembayaran.bank_transfer_list_bank_title')} />
        <BankCard bankList={props.bankList} onCopyPress={onCopyPress} />
        <Dash dashWidth={2} />
        {props.hideConfirmText ? (
          <AppText font="base12Regular">
            {translate('pembayaran.bank_transfer_confirm_pay_info_without_confirm')}
          </AppText>
        ) : (
          <AppText font="base12Regular">
            {translate('pembayaran.bank_transfer_confirm_pay_info')}
            <Span role="link" color={Colors.blue500} onPress={() => props.onConfirmationPress?.()}>
              {translate('pembayaran.bank_transfer_confirm_pay_info_link')}
            </Span>
          </AppText>
        )}
      </Section>
      <Line />
      <TouchableOsResponsive
        testID="btnHotToPay"
        role="button"
        onPress={() => setHowToPayOpen(true)}
        style={styles.howToPay}
      >
        <AppText font="base14SemiBold" color={Colors.blue500} align="center">
          {translate('pembayaran.bank_transfer_how_to_pay_button')}
        </AppText>
      </TouchableOsResponsive>
      <InfoBottomSheet
        testID="mdlHowToPay"
        isVisible={isHowToPayOpen}
        title={translate('pembayaran.bank_transfer_how_to_pay_title_modal')}
        data={[{ item: HOW_TO_PAY }]}
        onClosePress={() => setHowToPayOpen(false)}
      />
    </View>
  );
}

/**
 * With `wrapping`, a deadline that does not fit beside the amount moves to the next line, where
 * the automatic left margin of `stackAtEnd` keeps it at the right edge.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: Colors.white },
  bottomInsetOnly: { paddingHorizontal: 0, paddingTop: 0 },
  // The amount to transfer must never be cut off.
  wrapping: { flexWrap: 'wrap' },
  amount: { flexShrink: 1, gap: theme.space.xxxs },
  howToPay: { padding: theme.space.medium },
});
