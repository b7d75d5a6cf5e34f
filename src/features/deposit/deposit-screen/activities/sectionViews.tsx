import { StyleSheet, View } from 'react-native';
import { ErrorView } from '@/components/feedback/ErrorView';
import { InfoView } from '@/components/feedback/InfoView';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { ListSectionStyles } from '@/components/lists/ListSectionStyles';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ActivityCard, Columns } from './ActivityCard';

export function WaitingConfirmationSectionView({ isDepositActive }: { isDepositActive: boolean }) {
  const message = translate(
    isDepositActive
      ? 'deposit.waiting_confirmation_info'
      : 'deposit.waiting_confirmation_info_cant_use_deposit',
  );
  return (
    <View testID="viewWaitingConfirmationSection" style={styles.head}>
      <AppText testID="txtTitle" role="heading" font="base16PoppinsSemiBold">
        {translate('deposit.waiting_confirmation')}
      </AppText>
      <InfoView showInfoIcon disableFlex data={[{ message }]} />
    </View>
  );
}

export function SectionFooterView() {
  return <View style={[styles.strip, ListSectionStyles.sectionView]} />;
}

export function MenuDepositHistoryEmptyView() {
  return (
    <View testID="viewEmptyHistory" style={styles.empty}>
      <AppText testID="txtEmptyTitle" font="base14PoppinsSemiBold" align="center">
        {translate('deposit.empty_history')}
      </AppText>
      <AppText testID="txtEmptyDescription" font="base12Regular" color={Colors.black500} align="center">
        {translate('deposit.empty_history_desc')}
      </AppText>
    </View>
  );
}

export function LoadFailureView({
  message = translate('error.undefined'),
  onRetry,
}: {
  message?: string;
  onRetry: () => void;
}) {
  return (
    <View style={styles.head}>
      <ErrorView message={message} rightText={translate('retry')} rightAction={onRetry} disableFlex />
    </View>
  );
}

export function WaitingConfirmationSectionPlaceholderView() {
  return (
    <ShimmerPlaceholder testID="viewWaitingPlaceholder">
      <View style={styles.head}>
        <ShimmerView width={200} height={25} />
      </View>
      <MenuDepositHistoryItemPlaceholder />
      <MenuDepositHistoryItemPlaceholder />
      <SectionFooterView />
    </ShimmerPlaceholder>
  );
}

export function MenuDepositHistorySectionPlaceholder() {
  return (
    <ShimmerPlaceholder testID="viewHistoryPlaceholder">
      <View style={styles.head}>
        <ShimmerView width={200} height={24} />
        <StackView direction="row">
          <ShimmerView width={150} height={30} />
          <ShimmerView width={150} height={30} />
        </StackView>
      </View>
      <MenuDepositHistoryItemPlaceholder />
      <MenuDepositHistoryItemPlaceholder />
    </ShimmerPlaceholder>
  );
}

function MenuDepositHistoryItemPlaceholder() {
  const overShortBar = (width: number, height: number) => (
    <>
      <ShimmerView width={width} height={height} />
      <ShimmerView width={100} height={15} />
    </>
  );
  return (
    <ActivityCard>
      <Columns left={overShortBar(100, 20)} right={<ShimmerView width={80} height={20} />} />
      <Columns left={overShortBar(80, 15)} right={<ShimmerView width={100} height={20} />} />
    </ActivityCard>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: theme.space.small,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
    backgroundColor: Colors.white,
  },
  strip: { height: theme.space.small, backgroundColor: Colors.white },
  empty: { gap: theme.space.xxs, padding: theme.space.xxxl, backgroundColor: Colors.white },
});
