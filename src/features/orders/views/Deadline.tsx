/*
 * Shows a ready-made text beside a small hourglass, both in the same orange. The text is rendered
 * as given: no time is computed and no countdown runs here, so callers format the deadline first.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function Deadline({ text, testID }: { text: string; testID?: string }) {
  return (
    <View style={styles.line}>
      <Picture source={Images.hourglassEmpty} size={12} tint={Colors.orange500} />
      <AppText testID={testID} font="base12SemiBold" color={Colors.orange500}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
});
