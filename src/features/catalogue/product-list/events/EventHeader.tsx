import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { theme } from '@/theme/theme';
import { CountdownStarted } from './countdowns';
import { EventPhase, eventPhaseOf, timesOf } from './EventPhase';
import { EventPicture } from './EventPicture';
import { EmptyEventDone, EmptyWaitingStart } from './eventStates';

interface Props {
  detail: EventDetail;
  banners: ReactNode;
  onPressInfo: () => void;
}

export function EventHeader({ detail, banners, onPressInfo }: Props) {
  return (
    <View style={styles.header}>
      <EventPicture image={detail.image} buttonWidth={90} style={styles.picture} onPressInfo={onPressInfo} />
      {banners}
      <PhaseView schedule={detail.schedule} />
    </View>
  );
}

function PhaseView({ schedule }: Pick<EventDetail, 'schedule'>) {
  const phase = eventPhaseOf(schedule);
  if (phase === EventPhase.finished) return <EmptyEventDone />;
  const { start, end } = timesOf(schedule);
  const period = { startDate: start, endDate: end };
  return phase === EventPhase.started ? <CountdownStarted {...period} /> : <EmptyWaitingStart {...period} />;
}

const styles = StyleSheet.create({
  header: { paddingVertical: theme.space.xxs },
  picture: { height: 101, marginHorizontal: theme.space.medium, borderRadius: 10 },
});
