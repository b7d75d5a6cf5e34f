import { Text as PlatformText, type TextProps } from 'react-native';
import { ApplicationStyles } from '@/theme/ApplicationStyles';
import { Fonts } from '@/theme/Fonts';

const FAMILIES = {
  light: Fonts.type.ubuntuLight,
  medium: Fonts.type.ubuntuMedium,
  regular: Fonts.type.ubuntuRegular,
  SFUIReg: Fonts.type.SFUIRegular,
};

interface Props extends TextProps {
  isLink?: boolean;
  size?: 'title' | 'input' | 'smallTitle' | 'tiny' | 'small' | 'medium' | 'regular' | 'big';
  type?: keyof typeof FAMILIES;
  visible?: boolean;
}

/** The header's text, on the older type scale. Everything else uses `AppText`. */
export function Text({
  isLink = false,
  size = 'medium',
  type = 'regular',
  visible = true,
  style,
  children,
  ...textProps
}: Props) {
  const base = isLink ? ApplicationStyles.text.textLink : ApplicationStyles.text.text;
  return (
    <PlatformText
      {...textProps}
      style={[base, { fontSize: Fonts.size[size], fontFamily: FAMILIES[type] }, style]}
    >
      {visible ? children : null}
    </PlatformText>
  );
}
