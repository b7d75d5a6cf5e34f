import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { device } from '@/platform/device';
import { theme } from '@/theme/theme';

export interface CartShakeHandle {
  shakeCart(): void;
}

interface Props {
  ref?: Ref<CartShakeHandle>;
  onPress: () => void;
  /** The cart picture and its badge. */
  children: ReactNode;
}

const SHAKE_MS = 300;
const SWINGS = { inputRange: [0, 0.5, 1, 1.5, 2, 2.5, 3], outputRange: [0, -15, 0, 15, 0, -15, 0] };

/** A header's way to the cart. It shakes to show where an added product went. */
export function HeaderCartButton({ ref, onPress, children }: Props) {
  const [position] = useState(() => new Animated.Value(0));

  useImperativeHandle(ref, () => ({
    shakeCart() {
      position.setValue(0);
      Animated.timing(position, {
        toValue: 3,
        duration: SHAKE_MS,
        easing: Easing.bounce,
        useNativeDriver: device.supportsNativeAnimation,
      }).start();
    },
  }));

  return (
    <TouchableOsResponsive
      testID="btnHeaderCart"
      accessibilityLabel="Keranjang"
      hitSlop={theme.space.xs}
      onPress={onPress}
    >
      <Animated.View style={{ transform: [{ translateX: position.interpolate(SWINGS) }] }}>
        {children}
      </Animated.View>
    </TouchableOsResponsive>
  );
}
