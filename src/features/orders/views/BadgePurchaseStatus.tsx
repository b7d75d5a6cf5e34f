import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { theme } from '@/theme/theme';

interface Props {
  status?: { name: string; color?: { background: string; text: string } | null } | null;
}

export function BadgePurchaseStatus({ status }: Props) {
  return (
    <View testID="viewBadgeContainer" style={[styles.badge, { backgroundColor: status?.color?.background }]}>
      <AppText testID="txtBadgeLabel" font="base12SemiBold" color={status?.color?.text}>
        {status?.name}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingVertical: theme.space.xxs, paddingHorizontal: theme.space.medium, borderRadius: 3 },
});
