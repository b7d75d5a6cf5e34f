import { useTextLines } from '@/platform/textLines';
import { AppText, type AppTextProps } from './AppText';

interface Props extends Omit<AppTextProps, 'ref' | 'onLayout' | 'onTextLayout'> {
  /** Receives the text of each laid-out line, again whenever the layout changes. */
  onLines: (lines: string[]) => void;
}

export function MeasuredText({ onLines, ...props }: Props) {
  return <AppText {...props} {...useTextLines(onLines)} />;
}
