import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';
import { ErrorView } from './ErrorView';

export interface LoadFailure {
  /** Absent when the load failed with the session; the general text then stands in. */
  message?: string;
  onRetry: () => void;
}

/** Stands in the place of content that could not be loaded. */
export function RetryView({ message, onRetry, style }: LoadFailure & { style?: StyleProp<ViewStyle> }) {
  return (
    <ErrorView
      disableFlex
      // The general error text breaks its line for a centred dialog.
      message={(message || translate('error.undefined')).replace(/\s*\n\s*/g, ' ')}
      rightText={translate('try_again')}
      rightAction={onRetry}
      rightTextStyle={styles.action}
      style={[styles.banner, style]}
    />
  );
}

const styles = StyleSheet.create({
  banner: { marginHorizontal: theme.space.large, marginVertical: theme.space.large },
  action: { ...Fonts.style.base12SemiBold, color: Colors.blue500 },
});
