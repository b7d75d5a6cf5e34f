/*
 * Turns an angle into the two end points that the platform's gradient expects, as fractions of the
 * view.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

export interface GradientProps extends Omit<LinearGradientProps, 'start' | 'end'> {
  /** Degrees clockwise: 0 runs upwards, 90 to the right, 180 downwards. */
  angle?: number;
}

export function Gradient({ angle = 180, ...props }: GradientProps) {
  const radians = (angle * Math.PI) / 180;
  // For 90, x is 0.5 and y about 0: from (0, 0.5) to (1, 0.5).
  const x = Math.sin(radians) / 2;
  const y = -Math.cos(radians) / 2;
  return <LinearGradient {...props} start={{ x: 0.5 - x, y: 0.5 - y }} end={{ x: 0.5 + x, y: 0.5 + y }} />;
}
