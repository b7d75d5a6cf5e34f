/*
 * Fades its content in once mounted, by animating one opacity value that lives as long as the
 * component.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { device } from '@/platform/device';

export function FadeIn({ duration = 150, style, ...props }: ViewProps & { duration?: number }) {
  // Without a duration it starts opaque, so no frame is drawn blank.
  const [opacity] = useState(() => new Animated.Value(duration > 0 ? 0 : 1));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration,
      useNativeDriver: device.supportsNativeAnimation,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, duration]);

  return <Animated.View {...props} style={[style, { opacity }]} />;
}
