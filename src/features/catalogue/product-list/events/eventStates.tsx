import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CountDownWaitingStart, type EventPeriod } from './countdowns';

function ProductItemEventShimmerView() {
  return (
    <ShimmerPlaceholder isInteraction={false} style={[styles.frame, styles.card]}>
      <ShimmerView height={100} radius={0} />
      <View style={styles.bars}>
        <ShimmerView height={6} />
        <ShimmerView width={100} height={6} />
        <ShimmerView width={45} height={18} style={styles.badgeBar} />
        <ShimmerView width={100} height={6} />
        <ShimmerView width={100} height={6} />
        <ShimmerView height={6} style={styles.newParagraph} />
        <ShimmerView width={100} height={6} />
      </View>
    </ShimmerPlaceholder>
  );
}

/** Four skeleton cards with a message laid over their top. */
function OverSkeletons({ children }: { children: ReactNode }) {
  const row = (
    <View style={styles.row}>
      <ProductItemEventShimmerView />
      <ProductItemEventShimmerView />
    </View>
  );
  return (
    <View style={styles.body}>
      {row}
      {row}
      <View style={styles.overlay}>{children}</View>
    </View>
  );
}

export function EmptyWaitingStart(period: EventPeriod) {
  return (
    <OverSkeletons>
      <CountDownWaitingStart {...period} />
    </OverSkeletons>
  );
}

export function EmptyEventDone() {
  return (
    <OverSkeletons>
      <View style={[styles.frame, styles.notice]}>
        <Picture source={Images.eventEnd} width={168} height={142} />
        <AppText font="base16PoppinsSemiBold">Event Telah Berakhir</AppText>
        <AppText font="base12Regular" color={Colors.black500} align="center" lineHeight={18}>
          Follow akun resmi <Span face="OpenSansBold">TorvakStore</Span>
          {'\nsupaya gak ketinggalan info promo lainnya!'}
        </AppText>
      </View>
    </OverSkeletons>
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.space.small, marginTop: theme.space.large, marginHorizontal: theme.space.medium },
  row: { flexDirection: 'row', gap: theme.space.small },
  overlay: { position: 'absolute', top: theme.space.large, left: 0, right: 0, alignItems: 'center' },
  frame: { borderWidth: 1, borderColor: Colors.black50, borderRadius: 10, backgroundColor: Colors.white },
  card: { flex: 1, height: 290, overflow: 'hidden' },
  bars: { gap: theme.space.xxs, padding: theme.space.small },
  badgeBar: { marginTop: theme.space.xxxs, marginBottom: theme.space.xxs },
  newParagraph: { marginTop: theme.space.xxs },
  notice: { alignItems: 'center', gap: theme.space.xxs, padding: theme.space.xxl },
});
