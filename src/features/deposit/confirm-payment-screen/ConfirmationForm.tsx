import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Content } from '@/components/layout/Content';
import { Field } from '@/features/deposit/Field';
import { PickerField } from '@/features/deposit/PickerField';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { ConfirmationFormState } from './useConfirmPaymentScreen';

// A field stops at 255 characters unless it is given another limit.
const ANY_LENGTH = 1_000_000;

export function ConfirmationForm({ form }: { form: ConfirmationFormState }) {
  const bottomPadding = useBottomPadding(theme.space.large);
  const [isNoteFocused, setNoteFocused] = useState(false);
  const isNoteInUse = isNoteFocused || form.note.value !== '';

  return (
    <Content contentContainerStyle={[styles.form, bottomPadding]}>
      <Field
        testID="inputOrderCode"
        label={translate('confirm_payment.order_code')}
        value={form.orderCode}
        editable={false}
        inputTextStyle={styles.fixed}
      />
      <Field
        {...form.email}
        testID="inputEmail"
        label={translate('confirm_payment.email')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        inputTextStyle={!form.email.editable && styles.fixed}
      />
      <PickerField
        testID="btnSelectBank"
        label={translate('confirm_payment.transfer_to')}
        value={form.bankName}
        prompt="Pilih Bank"
        error={form.bankError}
        onOpen={() => form.openPicker('bank')}
      />
      <Field
        {...form.amount.input}
        testID="inputAmount"
        keyboardType="numeric"
        inputTextStyle={form.amount.isEmpty && styles.prompt}
      />
      <PickerField
        testID="btnSelectDate"
        label={translate('confirm_payment.date_transaction')}
        value={form.shownDate}
        rightIconSource={Images.calendarDarker}
        onOpen={() => form.openPicker('date')}
      />
      <Field
        {...form.note}
        testID="inputNote"
        label={translate(isNoteInUse ? 'confirm_payment.note' : 'confirm_payment.note_placeholder')}
        multiline
        maxLength={ANY_LENGTH}
        inputTextStyle={styles.note}
        onFocus={() => setNoteFocused(true)}
        onBlur={() => setNoteFocused(false)}
      />
      <SkyButton
        testID="btnConfirmPayment"
        disabled={form.showsError}
        loading={form.isSending}
        onPress={form.confirm}
        style={styles.button}
      >
        {translate('confirm_payment.payment_confirm')}
      </SkyButton>
    </Content>
  );
}

const styles = StyleSheet.create({
  form: { padding: theme.space.large },
  fixed: { color: Colors.black500 },
  prompt: { color: Colors.gray60 },
  note: { minHeight: 100 },
  button: { height: 'auto', minHeight: 46 },
});
