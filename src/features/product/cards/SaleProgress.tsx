/*
 * Draws a progress bar with an optional text below it. The percentage becomes a fraction, and the
 * given width is capped at that of the parent.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/feedback/ProgressBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  percent?: number | null;
  width: DimensionValue;
  status?: string | null;
}

/** How much of a flash sale's stock is gone. */
export function SaleProgress({ percent, width, status }: Props) {
  // A percentage of 40 fills 0.4 of the bar. Null or undefined counts as 1, a sliver of 0.01,
  // while a real 0 stays empty.
  return (
    <View style={styles.block}>
      <ProgressBar
        progress={(percent ?? 1) / 100}
        width={width}
        color="#F78C21"
        trackColor="#F78C2140"
        style={styles.bar}
      />
      {status ? (
        <AppText font="base10SemiBold" color={Colors.black400}>
          {status}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: theme.space.xxs, marginTop: theme.space.medium },
  bar: { maxWidth: '100%' },
});
