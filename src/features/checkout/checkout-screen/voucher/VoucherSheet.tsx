import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { InputText } from '@/components/inputs/InputText';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { sectionStyles } from '../CheckoutSection';
import type { Voucher } from './useVoucher';
import { ValidationErrorCode } from './voucherRules';

type Props = Voucher['input'] & { onVerifyPhone: () => void };

export function VoucherSheet({ value, loading, error, onChange, onSubmit, onClose, onVerifyPhone }: Props) {
  return (
    <BottomSheet title={translate('shipment.voucher_input_title')} onClose={onClose}>
      <View style={styles.row}>
        <InputText
          testID="inputVoucher"
          label={translate('shipment.voucher_input_label')}
          value={value}
          maxLength={50}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          isNewInput
          error={Boolean(error)}
          rightIconSource={error && Images.errorExclamation}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
          containerInputStyle={sectionStyles.fill}
        />
        <Button
          testID="btnUseVoucher"
          text={translate('use')}
          loading={loading}
          onPress={onSubmit}
          style={styles.button}
        />
      </View>
      {error && (
        <AppText role="alert" font="base12Regular" color={Colors.red30} style={styles.error}>
          {error.code === ValidationErrorCode.PhoneNotVerified ? (
            <>
              {'Penggunaan voucher ini wajib '}
              <Span role="link" face="OpenSansSemiBold" onPress={onVerifyPhone} style={styles.link}>
                Verifikasi Nomor HP
              </Span>
            </>
          ) : (
            error.message
          )}
        </AppText>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.small, paddingHorizontal: theme.space.large },
  button: { minWidth: 84, marginTop: theme.space.xs },
  // Takes the room that the field keeps for a message of its own, which cannot hold a link.
  error: {
    marginTop: -theme.space.medium,
    marginBottom: theme.space.small,
    paddingHorizontal: theme.space.large,
  },
  link: { textDecorationLine: 'underline' },
});
