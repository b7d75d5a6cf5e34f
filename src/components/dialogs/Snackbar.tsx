import { StyleSheet } from 'react-native';
import { FadeIn } from '@/components/overlays/FadeIn';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  visible: boolean;
  message: string;
  action?: { label: string; onPress: () => void };
  backgroundColor?: string;
  color?: string;
  /** From the top of the parent; below the status bar when not given. */
  top?: number;
  testID?: string;
}

/** A notice pinned to the top of its parent for as long as `visible` holds. */
export function Snackbar({
  visible,
  message,
  action,
  backgroundColor = Colors.green500,
  color = Colors.white,
  top,
  testID = 'snackbar',
}: Props) {
  const { navBarPaddingTop } = useBarMetrics();
  if (!visible) return null;
  return (
    <FadeIn testID={testID} style={[styles.bar, { top: top ?? navBarPaddingTop, backgroundColor }]}>
      <AppText role="alert" color={color} style={styles.message}>
        {message}
      </AppText>
      {action && (
        <Touchable role="button" hitSlop={theme.space.medium} onPress={action.onPress}>
          <AppText font="base14SemiBold" color={color}>
            {action.label}
          </AppText>
        </Touchable>
      )}
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    margin: theme.space.small,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
    borderRadius: theme.radius.large,
  },
  message: { flex: 1 },
});
