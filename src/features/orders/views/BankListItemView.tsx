import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { NO_IMAGE } from '@/config/constants';
import type { CopyHandler, OrderPayment } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { Label, type SectionProps } from './Section';

export type BankAccount = NonNullable<OrderPayment['bankTransfer']>['bankAccounts'][number];

const LOGO = { width: 64, height: 34 };

interface Props extends SectionProps {
  bank: BankAccount;
  onCopyPress?: CopyHandler;
}

export function BankListItemView({ bank: account, onCopyPress, style, testID }: Props) {
  const copy = () => {
    if (account.accountNumber) onCopyPress?.(account.accountNumber.replace(/\s/g, ''), 'Nomor akun');
  };
  return (
    <View testID={testID} style={[styles.row, style]}>
      <Picture
        testID="imgBank"
        source={account.bank?.image || NO_IMAGE.small}
        accessibilityLabel={account.bank?.name}
        {...LOGO}
      />
      <View style={styles.account}>
        <AppText testID="txtAccountNumber" font="base14SemiBold">
          {account.accountNumber}
        </AppText>
        <Label testID="txtAccountOwner" text={account.name} />
      </View>
      <TouchableOsResponsive
        testID="btnCopy"
        role="button"
        hitSlop={theme.space.medium}
        onPress={copy}
        style={styles.copy}
      >
        <Picture source={Images.copy} size={16} tint={Colors.blue500} />
        <AppText font="base12SemiBold" color={Colors.blue500}>
          {translate('copy')}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
}

export function BankListItemPlaceholderView({ style }: Pick<SectionProps, 'style'>) {
  return (
    <ShimmerPlaceholder style={[styles.row, style]}>
      <ShimmerView {...LOGO} />
      <View style={styles.account}>
        <ShimmerView width={100} height={20} />
        <ShimmerView width={125} height={15} />
      </View>
      <ShimmerView width={50} height={20} />
    </ShimmerPlaceholder>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.medium, padding: theme.space.medium },
  account: { flex: 1, gap: theme.space.xxxs },
  copy: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
});
