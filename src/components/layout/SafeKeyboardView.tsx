import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

interface Props {
  enabled?: boolean;
  /** How far below the top of the window this view's parent begins. */
  offset?: number;
}

export function SafeKeyboardView({ enabled = true, offset = 0, children }: PropsWithChildren<Props>) {
  // An edge-to-edge Android window no longer shrinks for the keyboard, so both platforms pad.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={enabled}
      keyboardVerticalOffset={offset}
      style={styles.fill}
    >
      <View style={styles.fill}>{children}</View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
