import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { bannerLooks } from './bannerLooks';

enum ErrorViewType {
  ERROR = 0,
  INFO = 1,
}

interface Props {
  message?: string | null;
  type?: ErrorViewType;
  /** Whether there is a message, when not given. */
  visible?: boolean;
  disableFlex?: boolean;
  rightText?: string;
  rightAction?: () => void;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export const ErrorView = memo(function ErrorView({
  message,
  type = ErrorViewType.ERROR,
  visible = Boolean(message),
  disableFlex,
  rightText,
  rightAction,
  style,
  styleText,
  rightTextStyle,
  testID = 'viewError',
}: Props) {
  if (!visible) return null;
  const isError = type === ErrorViewType.ERROR;
  const colors = isError ? bannerLooks.red : bannerLooks.yellow;

  return (
    <View
      testID={testID}
      style={[bannerLooks.frame, styles.banner, colors, !disableFlex && bannerLooks.stretch, style]}
    >
      <Picture source={isError ? Images.errorExclamation : Images.warning} size={18} />
      <AppText role="alert" font="base12Regular" style={[styles.message, styleText]}>
        {message}
      </AppText>
      {rightText ? (
        <Touchable
          // Each failure draws a new one.
          controlId={rightText}
          role="button"
          hitSlop={Metrics.padding.medium}
          onPress={rightAction}
          style={styles.action}
        >
          <AppText font="base12Regular" style={rightTextStyle}>
            {rightText}
          </AppText>
        </Touchable>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  banner: { paddingVertical: Metrics.padding.large },
  message: { flex: 1 },
  action: { alignSelf: 'center' },
});
