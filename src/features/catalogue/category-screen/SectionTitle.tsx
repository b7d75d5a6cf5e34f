import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';

export function SectionTitle({ title }: { title: string }) {
  return (
    <AppText
      testID="txtTitle"
      role="heading"
      font="base13PoppinsSemiBold"
      color={Colors.black900}
      numberOfLines={2}
      style={styles.title}
    >
      {title}
    </AppText>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
