import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { MINIMUM_WITHDRAWAL } from '@/config/constants';
import type { DepositBalance, DepositBranch } from '@/features/deposit/depositQueries';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export const BALANCE_CARD = { width: 250, height: 93, activeHeight: 101 };

interface Props {
  index: number;
  data: DepositBalance;
  isActive: boolean;
  isDisable: boolean;
  onPress: () => void;
  onPressWithDraw: (branch: DepositBranch) => void;
  onPressInfo: () => void;
}

export function MenuDepositBalanceCardView({ index, data, isActive, isDisable, ...handlers }: Props) {
  const target = isActive ? BALANCE_CARD.activeHeight : BALANCE_CARD.height;
  const [height] = useState(() => new Animated.Value(target));
  useOnChange(target, (toValue) =>
    Animated.timing(height, { toValue, duration: 300, useNativeDriver: false }).start(),
  );
  const isEnough = (data.value ?? 0) >= MINIMUM_WITHDRAWAL;
  const canWithdraw = isEnough && !isDisable;

  return (
    <Touchable accessible={false} activeOpacity={1} onPress={handlers.onPress} style={styles.place}>
      <Animated.View style={[styles.card, { height }]}>
        <AppText testID={`txtBranchName${index}`} font="base12SemiBold" numberOfLines={1}>
          {data.branch?.name}
        </AppText>
        <AppText testID={`txtBranchDeposit${index}`} font="base20Bold" numberOfLines={1}>
          {formatRupiah(data.value)}
        </AppText>
        <View style={styles.linkLine}>
          {data.isUserWithdrawable && (
            <TouchableOsResponsive
              testID="btnWithdraw"
              role="button"
              hitSlop={theme.space.small}
              disabled={!canWithdraw}
              onPress={() => handlers.onPressWithDraw(data.branch)}
            >
              <AppText
                testID="txtWithDrawTitle"
                font="base12SemiBold"
                color={canWithdraw ? Colors.blue500 : Colors.black400}
              >
                {translate('deposit.withdraw')}
              </AppText>
            </TouchableOsResponsive>
          )}
          {data.isUserWithdrawable && !isEnough && (
            <TouchableImageView
              testID="btnWithdrawInfo"
              accessibilityLabel="Info penarikan saldo"
              source={Images.info2}
              size={15}
              tint={Colors.black200}
              onPress={handlers.onPressInfo}
            />
          )}
        </View>
        {isDisable && (
          <View testID={`depositDisabled${index}`} style={[StyleSheet.absoluteFill, styles.veil]} />
        )}
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { height: BALANCE_CARD.activeHeight, alignSelf: 'center', justifyContent: 'center' },
  card: {
    width: BALANCE_CARD.width,
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
    overflow: 'hidden',
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  linkLine: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs, height: 18 },
  veil: { backgroundColor: Colors.white, opacity: 0.5 },
});
