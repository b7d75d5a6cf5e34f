import NativeMask from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface MaskedViewProps {
  fadeTop: boolean;
  fadeBottom: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades its content out over the top or bottom tenth of its height. */
export function MaskedView({ fadeTop, fadeBottom, style, children }: MaskedViewProps) {
  const mask = (
    <LinearGradient
      colors={[fadeTop ? 'transparent' : 'black', 'black', 'black', fadeBottom ? 'transparent' : 'black']}
      locations={[0, 0.1, 0.9, 1]}
      style={StyleSheet.absoluteFill}
    />
  );
  return (
    // Android redraws a changed mask only in software mode.
    <NativeMask maskElement={mask} androidRenderingMode="software" style={style}>
      {children}
    </NativeMask>
  );
}
