/*
 * Renders a resend button that stays disabled while a one-minute wait runs. The hook's remaining
 * milliseconds become whole seconds, which decide the disabled state, the colour and the text that
 * the caller's label function returns. A press does not restart the wait by itself: the parent can
 * do that through the ref's startCountdown.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { useCountDown } from '@/components/hooks/useCountDown';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export interface ResendOtpButtonHandle {
  startCountdown(): void;
}

interface Props {
  ref: Ref<ResendOtpButtonHandle>;
  /** The text, given the seconds left: 0 when the button can be pressed. */
  label: (seconds: number) => string;
  autoStart?: boolean;
  ignoreCountdown?: boolean;
  loading?: boolean;
  onPress: () => void;
}

const WAIT_MS = 60_000;

/** The count-down reads the clock, so the time spent in the background counts too. */
export function ResendOtpButton({ ref, label, autoStart, ignoreCountdown, loading, onPress }: Props) {
  const [startCountdown, , { countDown }] = useCountDown(WAIT_MS, autoStart);
  useImperativeHandle(ref, () => ({ startCountdown }), [startCountdown]);
  // Rounding up keeps the button disabled through the last part of a second: 59,200 ms left gives
  // 60, 1 ms still gives 1, and 0 ms gives 0.
  const seconds = ignoreCountdown ? 0 : Math.ceil(countDown / 1000);

  return (
    <TouchableOsResponsive
      role="button"
      disabled={seconds > 0 || loading}
      style={styles.button}
      onPress={onPress}
    >
      <AppText font="base14PoppinsMedium" color={seconds > 0 ? Colors.black300 : Colors.blue500}>
        {label(seconds)}
      </AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', padding: theme.space.medium },
});
