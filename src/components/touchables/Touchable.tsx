import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: () => void;
  /** The opacity while pressed; 1 gives no feedback. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Fires at once. One that has a label is announced as a button. */
export function Touchable({ onPress, activeOpacity = 0.6, style, role, ...props }: TouchableProps) {
  const isLabelled = Boolean(props.accessibilityLabel ?? props['aria-label']);
  return (
    <Pressable
      {...props}
      role={role ?? (isLabelled && !props.accessibilityRole ? 'button' : undefined)}
      onPress={() => onPress?.()}
      style={({ pressed }) => [style, pressed && activeOpacity < 1 && { opacity: activeOpacity }]}
    />
  );
}
