/*
 * Frames its children in the shared blue banner look, with an information icon on the left.
 * Children stack in a column that fills the remaining width, so long texts wrap beside the icon
 * and not under it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { bannerLooks } from '@/components/feedback/bannerLooks';
import { Picture } from '@/components/media/Picture';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function PickupNotice({ children }: { children: ReactNode }) {
  return (
    <View style={[bannerLooks.frame, bannerLooks.blue, styles.box]}>
      <Picture source={Images.additionalInformationNew} size={18} tint={Colors.blue500} />
      <View style={styles.lines}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: theme.space.small },
  lines: { flex: 1 },
});
