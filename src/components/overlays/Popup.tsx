import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { Colors } from '@/theme/Colors';
import { FadeIn } from './FadeIn';
import { ModalWindow } from './ModalWindow';
import { useOverlay, useTopModalId } from './overlayStack';

interface Props {
  backdropColor?: string;
  fadeDuration?: number;
  testID?: string;
  children: ReactNode;
}

/**
 * Centres its content above the keyboard and over everything else, sheets included, while mounted. It
 * swallows taps and the back key. The content may be drawn inside another modal, so hand it what it
 * needs as props rather than through a screen's context.
 */
export function Popup({ backdropColor = Colors.black67, fadeDuration, testID, children }: Props) {
  const keyboardHeight = useKeyboardHeight();
  const id = useOverlay(
    'popup',
    <FadeIn testID={testID} duration={fadeDuration} style={StyleSheet.absoluteFill}>
      <View style={[styles.backdrop, { backgroundColor: backdropColor, paddingBottom: keyboardHeight }]}>
        {children}
      </View>
    </FadeIn>,
  );
  useHardwareBackPress(() => true);
  return useTopModalId() === id ? <ModalWindow overlayId={id} /> : null;
}

/** A popup that makes no sense over another screen: it is away while its own is covered. */
export function ScreenPopup(props: Props) {
  return useIsFocus() ? <Popup {...props} /> : null;
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
