import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonSize } from '@/components/buttons/Button';
import { ButtonText } from '@/components/buttons/ButtonText';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { TYPE_NAMES } from '@/features/deposit/deposit-screen/filter/historyFilter';
import { LockedDepositChip } from '@/features/orders/views/LockedDepositChip';
import type { DepositActivityFragment } from '@/graphql/generated/operations';
import type { DepositActivityType } from '@/graphql/generated/schema';
import { timeStampToDateMonthAnHourMinute } from '@/i18n/dates';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ActivityCard, Columns } from './ActivityCard';

const PLAIN = { font: 'base12Regular', color: Colors.black500, numberOfLines: 1 } as const;
const BOLD = { font: 'base14Bold', numberOfLines: 1 } as const;

type ActivityListener = (type: DepositActivityType, id: string) => void;

interface Props {
  testID: string;
  data: DepositActivityFragment;
  isDisableConfirm?: boolean;
  onPressCancel?: ActivityListener;
  onPressConfirm?: ActivityListener;
}

export const MenuDepositHistoryItem = memo(function MenuDepositHistoryItem({ testID, ...props }: Props) {
  const { type, value, createdAt, branch, order, withdrawal } = props.data;
  const source = <AppText {...PLAIN} testID="txtDepositType">{`Deposit ${branch?.name ?? ''}`}</AppText>;
  const typeName = (
    <AppText {...PLAIN} testID="txtTypeTransaction">
      {TYPE_NAMES[type] ?? TYPE_NAMES.SHOPPING}
    </AppText>
  );
  const time = (
    <AppText {...PLAIN} testID="txtDateCreated">
      {timeStampToDateMonthAnHourMinute(createdAt)}
    </AppText>
  );

  return (
    <ActivityCard testID={testID}>
      {type === 'SHOPPING' ? (
        <>
          <Columns
            left={
              <AppText {...PLAIN} testID="txtInvoiceCodeTitle">
                {translate('history.invoice_code_title')}
              </AppText>
            }
            right={source}
          />
          <Columns
            left={
              <AppText {...BOLD} testID="txtTransactionCode">
                {order?.code}
              </AppText>
            }
            right={typeName}
          />
          <Columns left={time} right={<LockedDepositChip testID="btnDepositLocked" amount={value} />} />
        </>
      ) : (
        <>
          <Columns
            left={
              <AppText {...BOLD} testID="txtBankName">
                {withdrawal?.bank?.name}
              </AppText>
            }
            right={source}
          />
          <AppText {...BOLD} testID="txtBankAccount">
            {withdrawal?.bankAccount?.number}
          </AppText>
          <Columns
            left={
              <AppText {...PLAIN} testID="txtBankAccountName">
                {withdrawal?.bankAccount?.owner}
              </AppText>
            }
            right={typeName}
          />
          <Columns
            left={time}
            right={<AppText {...BOLD} testID="txtTransactionAmount">{`-${formatRupiah(value)}`}</AppText>}
          />
        </>
      )}
      <View style={styles.divider}>
        <Line />
      </View>
      <ActionLine {...props} />
    </ActivityCard>
  );
});

const CANCELED = { text: 'Canceled', color: Colors.red500, backgroundColor: Colors.red100 };
const ACCEPTED = { text: 'Accepted', color: Colors.green500, backgroundColor: Colors.green50v2 };

function ActionLine({
  data: { id, type, status },
  isDisableConfirm,
  onPressCancel,
  onPressConfirm,
}: Omit<Props, 'testID'>) {
  if (status === 'PENDING') {
    const look = { buttonSize: ButtonSize.SMALL, style: styles.button };
    return (
      <View style={styles.buttons}>
        <ButtonText
          {...look}
          testID="btnCancel"
          text="Batalkan"
          secondaryColor={Colors.red500}
          onPress={() => onPressCancel?.(type, id)}
        />
        <Button
          {...look}
          testID="btnConfirm"
          text="Konfirmasi"
          disabled={isDisableConfirm}
          onPress={() => onPressConfirm?.(type, id)}
        />
      </View>
    );
  }
  const { text, color, backgroundColor } = status === 'CANCELED' ? CANCELED : ACCEPTED;
  return (
    <View testID="viewStatusTransaction" style={[styles.status, { backgroundColor }]}>
      <AppText font="base12SemiBold" color={color}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { marginHorizontal: -theme.space.medium, marginVertical: theme.space.xxs },
  status: {
    alignSelf: 'flex-start',
    paddingHorizontal: theme.space.small,
    paddingVertical: theme.space.xxs,
    borderRadius: 5,
  },
  buttons: { flexDirection: 'row', gap: theme.space.small },
  button: { flex: 1, height: 26 },
});
