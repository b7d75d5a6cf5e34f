import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import type { CopyHandler } from '@/features/orders/Order';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { type BankAccount, BankListItemPlaceholderView, BankListItemView } from './BankListItemView';

const DIVIDER = <Line paddingEnd={19} />;

export interface BankCardProps {
  /** Without it the card shows two skeleton rows. */
  bankList?: readonly BankAccount[] | null;
  onCopyPress?: CopyHandler;
}

export function BankCard({ bankList, onCopyPress }: BankCardProps) {
  return (
    <View style={styles.card}>
      {bankList ? (
        bankList.map((account, index) => (
          <Fragment key={account.id}>
            {index > 0 && DIVIDER}
            <BankListItemView testID={`viewBank${index}`} bank={account} onCopyPress={onCopyPress} />
          </Fragment>
        ))
      ) : (
        <>
          <BankListItemPlaceholderView />
          {DIVIDER}
          <BankListItemPlaceholderView />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...theme.shadows.small, borderWidth: 1, borderColor: Colors.black50, borderRadius: 5 },
});
