import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { useExpiry } from '@/features/product/useExpiry';
import { theme } from '@/theme/theme';
import { CountdownStarted } from './countdowns';
import { EventPhase, eventPhaseOf, timesOf } from './EventPhase';
import { EventPicture } from './EventPicture';
import { EmptyEventDone, EmptyWaitingStart } from './eventStates';

interface Props {
  detail: EventDetail;
  banners: ReactNode;
  onPressInfo: () => void;
  onReload: () => void;
}

export function EventHeader({ detail, banners, onPressInfo, onReload }: Props) {
  return (
    <View style={styles.header}>
      <EventPicture image={detail.image} buttonWidth={90} style={styles.picture} onPressInfo={onPressInfo} />
      {banners}
      <PhaseView schedule={detail.schedule} onReload={onReload} />
    </View>
  );
}

function PhaseView({ schedule, onReload }: Pick<EventDetail, 'schedule'> & Pick<Props, 'onReload'>) {
  const phase = eventPhaseOf(schedule);
  const isOver = phase === EventPhase.finished;
  const { start, now, end } = timesOf(schedule);
  // An event runs through its last second.
  const secondsLeft = phase === EventPhase.upcoming ? start - now : end + 1 - now;
  const left = useExpiry(schedule, isOver ? undefined : secondsLeft, onReload);
  if (isOver) return <EmptyEventDone />;
  // It stands at zero until the next phase has come.
  const period = { startDate: left.startTimeStamp, endDate: left.endTimeStamp };
  return phase === EventPhase.started ? <CountdownStarted {...period} /> : <EmptyWaitingStart {...period} />;
}

const styles = StyleSheet.create({
  header: { paddingVertical: theme.space.xxs },
  picture: { height: 101, marginHorizontal: theme.space.medium, borderRadius: 10 },
});
