/*
 * Shows a list of messages in a bottom sheet for as long as the parent keeps `isVisible` true.
 */
import { StyleSheet } from 'react-native';
import { type InfoMessage, InfoMessages } from '@/components/feedback/InfoMessages';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible: boolean;
  title?: string;
  data: readonly InfoMessage[];
  /**
   * Runs after the closing slide; the parent should then set `isVisible` to false. Doing so
   * earlier unmounts the sheet at once, without the slide.
   */
  onClosePress?: () => void;
  disableScroll?: boolean;
  testID?: string;
}

export function InfoBottomSheet({ isVisible, data, onClosePress, ...sheetProps }: Props) {
  if (!isVisible) return null;
  return (
    <BottomSheet {...sheetProps} onClose={onClosePress}>
      <InfoMessages data={data} color={Colors.black700} style={styles.messages} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  messages: { padding: Metrics.padding.large, paddingTop: 0 },
});
