/*
 * Shows a translucent "Development" label above the navigation bar while the store says the app is
 * not on production and mocking is off. The production flag comes through a selector, so the label
 * appears or goes as soon as the store changes.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DebugSettings } from '@/config/DebugSettings';
import { selectIsProduction } from '@/core/store/appConfig';
import { useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/theme/Colors';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

/** Follows the switch at once, while the back ends change only at the next start. */
export function DevelopmentBadge() {
  const { navBarPaddingBottom } = useBarMetrics();
  const isProduction = useAppSelector(selectIsProduction);
  // Both hooks stand above this return, as React needs the same hooks in the same order at each
  // render.
  if (isProduction || DebugSettings.isMocking) return null;
  return (
    <AppText
      font="base12Regular"
      color={Colors.white}
      align="center"
      style={[styles.txtDevelopment, { bottom: navBarPaddingBottom }]}
    >
      Development
    </AppText>
  );
}

/**
 * With pointerEvents set to none, touches pass through the label to the screen below.
 */
const styles = StyleSheet.create({
  txtDevelopment: {
    position: 'absolute',
    paddingVertical: theme.space.xxxs,
    paddingHorizontal: theme.space.large,
    backgroundColor: Colors.red60,
    opacity: 0.7,
    pointerEvents: 'none',
  },
});
