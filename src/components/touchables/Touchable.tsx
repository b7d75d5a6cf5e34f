import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useId } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { isStrayTap } from './secondTap';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: () => void;
  /** The opacity while pressed; 1 gives no feedback. */
  activeOpacity?: number;
  /** Buttons with the same one are a single control to the customer, as the headers' back buttons are. */
  controlId?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Fires at once. One that has a label is announced as a button. */
export function Touchable({
  onPress,
  activeOpacity = 0.6,
  controlId,
  style,
  role,
  ...props
}: TouchableProps) {
  const ownId = useId();
  const isLabelled = Boolean(props.accessibilityLabel ?? props['aria-label']);
  const screen = useContext(NavigationContext);
  // Phones also report a finger that came down before the button was disabled or its screen covered. In a slow
  // double tap that is the second one, which would buy twice.
  const press = (event?: GestureResponderEvent) => {
    if (event && isStrayTap(event, controlId ?? ownId)) return;
    if (!props.disabled && screen?.isFocused() !== false) onPress?.();
  };
  return (
    <Pressable
      {...props}
      role={role ?? (isLabelled && !props.accessibilityRole ? 'button' : undefined)}
      onPress={press}
      style={({ pressed }) => [style, pressed && activeOpacity < 1 && { opacity: activeOpacity }]}
    />
  );
}
