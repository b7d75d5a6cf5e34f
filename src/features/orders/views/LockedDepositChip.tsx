/*
 * Draws a pressable chip with a rupiah amount between two icons and owns the state of the sheet
 * that explains it. A press sets the state and mounts the sheet; the sheet's `onClose` clears it
 * and unmounts the sheet again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { formatRupiah } from '@/i18n/money';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { DepositLockInfoBottomSheet } from './DepositLockInfoBottomSheet';

/** An amount of locked deposit. A press explains the lock. */
export function LockedDepositChip({ amount, testID }: { amount: number | null; testID?: string }) {
  // Lives in each chip, so several chips on a page open and close their sheets independently.
  const [isExplaining, setExplaining] = useState(false);
  // The sheet is a sibling of the touchable, not its child, so presses inside the sheet do not
  // belong to the chip. A null amount goes to formatRupiah as it is; the chip is not hidden for
  // it.
  return (
    <>
      <TouchableOsResponsive
        testID={testID}
        role="button"
        onPress={() => setExplaining(true)}
        style={styles.chip}
      >
        <Picture source={Images.lockDeposit} size={12} />
        <AppText testID="txtLockedAmount" font="base12SemiBold" color={Colors.blue600} numberOfLines={1}>
          {formatRupiah(amount)}
        </AppText>
        <Picture source={Images.infoDeposit} size={12} />
      </TouchableOsResponsive>
      {isExplaining && <DepositLockInfoBottomSheet onClose={() => setExplaining(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingVertical: theme.space.xs,
    paddingHorizontal: theme.space.small,
    borderRadius: 5,
    backgroundColor: Colors.blue160,
  },
});
