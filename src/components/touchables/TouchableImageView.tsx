import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { theme } from '@/theme/theme';
import { TouchableOsResponsive, type TouchableOsResponsiveProps } from './TouchableOsResponsive';

interface Props extends Omit<TouchableOsResponsiveProps, 'children'> {
  source: PictureSource;
  size?: number;
  tint?: string;
  imageStyle?: StyleProp<ImageStyle>;
}

export function TouchableImageView({ source, size = 20, tint, imageStyle, style, ...props }: Props) {
  return (
    <TouchableOsResponsive {...props} style={[styles.centred, style]}>
      <Picture
        testID={props.testID && `${props.testID}Image`}
        source={source}
        size={size}
        tint={props.disabled ? theme.colors.background.disabled : tint}
        style={imageStyle}
      />
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
