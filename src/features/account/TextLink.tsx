/*
 * Renders a string as a small text link; role and hitSlop follow the spread, so a caller sets the
 * test id, style and press handler but cannot override those two.
 */
import { AppText } from '@/components/text/AppText';
import type { TouchableProps } from '@/components/touchables/Touchable';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

type Props = Pick<TouchableProps, 'testID' | 'style' | 'onPress'> & { children: string };

export function TextLink({ children, ...touchable }: Props) {
  return (
    <TouchableOsResponsive {...touchable} role="link" hitSlop={theme.space.xs}>
      <AppText font="base13SemiBold" color={Colors.blue50}>
        {children}
      </AppText>
    </TouchableOsResponsive>
  );
}
