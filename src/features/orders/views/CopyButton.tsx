/*
 * Renders a copy icon that hands its text and label to the caller's `onCopy` when pressed. It
 * writes nothing to a clipboard itself, so without `onCopy` a press does nothing.
 */
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import type { CopyHandler } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  text: string;
  /** Names what is copied. */
  label: string;
  /**
   * Called with the text first and the label second.
   */
  onCopy?: CopyHandler;
  size?: number;
  tint?: string;
  disableDebounce?: boolean;
  testID?: string;
}

/**
 * The remaining props are spread first, so they cannot replace the source, the press handler or
 * the accessibility label set after them.
 */
export function CopyButton({ text, label, onCopy, size = 18, tint = Colors.blue500, ...props }: Props) {
  return (
    <TouchableImageView
      {...props}
      source={Images.copy}
      size={size}
      tint={tint}
      hitSlop={theme.space.medium}
      accessibilityLabel={`${translate('copy')} ${label}`}
      onPress={() => onCopy?.(text, label)}
    />
  );
}
