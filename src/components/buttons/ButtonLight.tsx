/*
 * Draws a white `Button` with a blue border that vanishes while disabled; callers may override the
 * colours but not the border.
 */
import { Colors } from '@/theme/Colors';
import { Button, type ButtonProps } from './Button';

/** The outlined `Button`. */
export function ButtonLight({ style, ...props }: ButtonProps) {
  return (
    <Button
      primaryColor={Colors.white}
      secondaryColor={Colors.blue500}
      {...props}
      style={[style, { borderColor: Colors.blue500, borderWidth: props.disabled ? 0 : 1 }]}
    />
  );
}
