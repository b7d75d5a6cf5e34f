import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadeIn } from '@/components/overlays/FadeIn';
import { SheetWindow } from '@/components/overlays/SheetWindow';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  /** A tap beside the box, or the back key. */
  onClose: () => void;
  testID?: string;
  children: ReactNode;
}

/** A white box in the middle of a dimmed screen. Over a sheet, render it among that sheet's children. */
export function PickerModal({ onClose, testID, children }: Props) {
  return (
    <SheetWindow onRequestClose={onClose}>
      <FadeIn style={styles.overlay}>
        <Touchable
          testID="viewPickerBackdrop"
          accessible={false}
          accessibilityLabel="Tutup"
          activeOpacity={1}
          onPress={onClose}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <View testID={testID} style={styles.box}>
          {children}
        </View>
      </FadeIn>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', padding: theme.space.xxl, backgroundColor: Colors.black67 },
  backdrop: { outlineStyle: 'solid', outlineWidth: 0 },
  box: {
    maxHeight: '80%',
    paddingVertical: theme.space.small,
    overflow: 'hidden',
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
});
