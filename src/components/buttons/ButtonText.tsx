import { Colors } from '@/theme/Colors';
import { Button, type ButtonProps } from './Button';

/** A blue label on white, for the secondary action beside a `Button`. */
export function ButtonText({
  primaryColor = Colors.white,
  secondaryColor = Colors.blue500,
  style,
  ...props
}: ButtonProps) {
  return (
    <Button
      {...props}
      primaryColor={primaryColor}
      secondaryColor={secondaryColor}
      style={[{ backgroundColor: primaryColor }, style]}
    />
  );
}
