/*
 * Lays out one labelled detail of a profile with a pressable action text at its end. The label and
 * value take the free width, and the value keeps to one line, so a long one cannot push the action
 * off the row.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  label: string;
  value: string | undefined;
  action?: string;
  onPress: () => void;
}

/**
 * An action passed as undefined counts as left out, so the row then reads translate('edit'). A
 * value that is undefined or the empty string shows as '-'. The spoken label joins action and
 * label, which tells apart several rows with the same action text.
 */
export function DetailRow({ label, value, action = translate('edit'), onPress }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <AppText font="base12Regular" color={Colors.black400}>
          {label}
        </AppText>
        <AppText numberOfLines={1}>{value || '-'}</AppText>
      </View>
      <TouchableOsResponsive
        accessibilityLabel={`${action} ${label}`}
        hitSlop={theme.space.large}
        onPress={onPress}
      >
        <AppText font="base14SemiBold" color={Colors.blue500}>
          {action}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: theme.space.large,
    paddingTop: theme.space.large,
    paddingBottom: theme.space.small,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black50,
  },
  texts: { flex: 1, gap: theme.space.xxs },
});
