import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { reportingPress } from './reportingPress';

export enum ButtonSize {
  SMALL = 0,
  MEDIUM = 1,
}

const SIZES = {
  [ButtonSize.SMALL]: {
    font: 'base12PoppinsMedium',
    icon: 16,
    frame: { height: 36, gap: 5, paddingHorizontal: Metrics.padding.medium },
  },
  [ButtonSize.MEDIUM]: {
    font: 'base14PoppinsMedium',
    icon: 18,
    frame: { height: 45, gap: 6, paddingHorizontal: Metrics.padding.large },
  },
} as const;

export interface ButtonProps {
  text?: string;
  image?: PictureSource;
  buttonSize?: ButtonSize;
  /** The fill. */
  primaryColor?: string;
  /** The label, the icon and the spinner. */
  secondaryColor?: string;
  disabled?: boolean;
  loading?: boolean;
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  testID?: string;
  onPress?: () => void;
}

export function Button({
  text,
  image,
  buttonSize = ButtonSize.MEDIUM,
  primaryColor = Colors.blue500,
  secondaryColor = Colors.white,
  disabled = false,
  loading = false,
  visible = true,
  style,
  styleText,
  testID,
  onPress,
}: ButtonProps) {
  if (!visible) return null;
  const { font, icon, frame } = SIZES[buttonSize];
  const fill = { backgroundColor: disabled ? Colors.black30 : primaryColor };
  const ink = disabled ? Colors.black200 : secondaryColor;

  return (
    <TouchableOsResponsive
      testID={testID}
      role="button"
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={reportingPress(text, onPress)}
      style={[styles.button, frame, fill, style]}
    >
      {image ? <Picture source={image} size={icon} tint={ink} /> : null}
      <AppText testID="text" font={font} color={ink} numberOfLines={1} style={[styles.label, styleText]}>
        {text}
      </AppText>
      {loading && (
        <View style={[styles.patch, fill]}>
          <ActivityIndicator color={secondaryColor} />
        </View>
      )}
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  label: { flexShrink: 1 },
  patch: { position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, justifyContent: 'center' },
});
