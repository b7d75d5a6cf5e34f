import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { IllustratedMessage } from '@/features/deposit/IllustratedMessage';
import { theme } from '@/theme/theme';

export interface SheetControls {
  testID?: string;
  isVisible: boolean;
  onClosePress: () => void;
}

interface Props extends SheetControls, ComponentProps<typeof IllustratedMessage> {
  sheetTitle: string;
  button?: ButtonProps;
}

/** The frame of the sheets that tell of the mailed verification code. */
export function EmailSheet({ testID, isVisible, onClosePress, sheetTitle, button, ...content }: Props) {
  if (!isVisible) return null;
  return (
    <BottomSheet testID={testID} title={sheetTitle} onClose={onClosePress} disableScroll fitToScreen>
      <IllustratedMessage pictureTestID="ivEmail" {...content} />
      {button && <Button {...button} style={styles.button} />}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: theme.space.large, marginVertical: theme.space.small },
});
