/*
 * Wraps BottomSheet with a reset action in the heading and a submit button at the bottom, so that
 * the sheets using it differ only in content and handlers.
 */
import { BottomSheet, type BottomSheetProps } from '@/components/sheets/BottomSheet';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';

/**
 * Worked out once when the module loads: a screen height of 800 gives 480.
 */
export const SELECTION_SHEET_SIZE = { height: 0.6 * Metrics.screenHeight };

interface Props
  extends Pick<BottomSheetProps, 'title' | 'testID' | 'size' | 'useView' | 'onClose' | 'children'> {
  buttonText?: string;
  onReset: () => void;
  /**
   * The frame adds no closing of its own, so a handler that should also close the sheet calls
   * onClose itself.
   */
  onSubmit: () => void;
}

/** The frame of the filter sheet and of the selection sheets that it opens. */
export function ChoiceSheet({ buttonText = translate('save'), onReset, onSubmit, ...frame }: Props) {
  return (
    <BottomSheet
      {...frame}
      fitToScreen
      titleColor={Colors.black900}
      reverseCloseIcon
      rigtValue={translate('reset')}
      rigthColor={Colors.blue500}
      onPressRightButton={onReset}
      withButtonBottom
      buttonTextBottom={buttonText}
      onPressButtonBottom={onSubmit}
    />
  );
}
