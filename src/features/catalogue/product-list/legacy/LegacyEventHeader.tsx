/*
 * Puts together the head of an event's list: visitor counts, the event's picture, then a
 * countdown, a notice or both. Phase and times are derived from the event's schedule on each
 * render, so nothing is stored here. When the countdown runs out it calls `onReload`, and a fresh
 * `detail` from the parent then brings the next phase.
 */
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { formatCurrency } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { EventPhase, eventPhaseOf, timesOf } from '../events/EventPhase';
import { EventPicture } from '../events/EventPicture';
import { Countdown } from './Countdown';
import { LegacyNotice } from './LegacyNotice';

interface Props {
  detail: EventDetail;
  /**
   * Reaches the countdown as `isSpread`, which moves its label and clock apart and puts a faint
   * picture behind them.
   */
  isScrolled: boolean;
  onPressInfo: () => void;
  onReload: () => void;
}

export function LegacyEventHeader({ detail, isScrolled, onPressInfo, onReload }: Props) {
  const { counterPage, image, schedule } = detail;
  // An upcoming event gets countdown and notice, a started one the countdown alone, a finished one
  // the notice alone.
  const phase = eventPhaseOf(schedule);
  // `times.now` is also the countdown's key: new server time remounts it and its elapsed seconds
  // start from 0. Without the key, the seconds counted before the reload would be taken off the
  // new time as well.
  const times = timesOf(schedule);
  return (
    <View>
      <View style={styles.visitors}>
        <Visitors
          icon={Images.visitorIcon}
          label={translate('event.current_visitor')}
          count={counterPage?.inPage}
        />
        <Visitors
          icon={Images.visitorTotalIcon}
          label={translate('event.total_visitor')}
          count={counterPage?.total}
        />
      </View>
      <EventPicture image={image} buttonWidth={125} style={styles.picture} onPressInfo={onPressInfo} />
      {phase !== EventPhase.finished && (
        <Countdown
          key={times.now}
          startDate={times.start}
          endDate={times.end}
          currentTime={times.now}
          isSpread={isScrolled}
          onTimerRefreshes={onReload}
        />
      )}
      {phase !== EventPhase.started && (
        <LegacyNotice about={phase === EventPhase.upcoming ? 'upcoming' : 'finished'} />
      )}
    </View>
  );
}

/**
 * `counterPage` may be missing, and the count then arrives as undefined and is shown as 0.
 */
function Visitors({ icon, label, count = 0 }: { icon: PictureSource; label: string; count?: number }) {
  return (
    <View style={styles.half}>
      <Picture source={icon} size={14} />
      <AppText font="base10Regular">{label}</AppText>
      <AppText font="base10Bold">{formatCurrency(count)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  visitors: { flexDirection: 'row', height: 22, backgroundColor: Colors.gray10 },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xxs,
  },
  picture: { height: 180 },
});
