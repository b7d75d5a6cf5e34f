import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { Text } from '@/components/text/Text';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ApplicationStyles } from '@/theme/ApplicationStyles';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { HeaderActions, type HeaderActionsProps } from './HeaderActions';

interface LeadingProps {
  /** "back", "close", "closeWebview" or "none". Any other text is drawn as it is. */
  left?: string | null;
  /** Replaces going back one screen. */
  onPressLeft?: (() => void) | 'back';
  iconColor?: string;
  /** "back.form" for a screen with entries: a second tap on the arrow of the one above must not close it. */
  backId?: string;
}

interface CustomHeaderProps extends LeadingProps, HeaderActionsProps {
  title?: string | null;
  textTitleStyle?: StyleProp<TextStyle>;
  subtitle?: string | null;
  titleComponent?: ReactNode;
  backgroundColor?: string;
  /** Draws a hairline under the header. */
  divider?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const CustomHeader = memo(function CustomHeader({
  left,
  onPressLeft,
  iconColor,
  backId,
  title,
  textTitleStyle = styles.title,
  subtitle,
  titleComponent,
  backgroundColor = Colors.white,
  divider,
  style,
  ...actions
}: CustomHeaderProps) {
  const { navBarPaddingTop } = useBarMetrics();
  return (
    <View style={[{ paddingTop: navBarPaddingTop, backgroundColor }, divider && styles.divider, style]}>
      <View style={styles.row}>
        <Leading left={left} onPressLeft={onPressLeft} iconColor={iconColor} backId={backId} />
        <View style={styles.centre}>
          {title != null && title !== 'logo' && (
            <Text testID="txtHeaderTitle" role="heading" numberOfLines={1} style={textTitleStyle}>
              {title}
            </Text>
          )}
          {subtitle != null && (
            <Text numberOfLines={1} style={styles.subtitle}>
              {subtitle}
            </Text>
          )}
          {titleComponent}
        </View>
        <HeaderActions {...actions} />
      </View>
    </View>
  );
});

function Leading({ left = 'back', onPressLeft, iconColor = Colors.blue500, backId = 'back' }: LeadingProps) {
  const navigation = useAppNavigation();
  if (left === null) return null;
  if (left === 'none') return <View style={styles.none} />;
  if (left !== 'back' && left !== 'close' && left !== 'closeWebview') {
    return (
      <Text type="medium" style={styles.leadingText}>
        {left}
      </Text>
    );
  }
  return (
    <TouchableOsResponsive
      controlId={backId}
      testID={left === 'back' ? 'btnBack' : 'btnClose'}
      accessibilityLabel={left === 'back' ? 'Kembali' : 'Tutup'}
      onPress={typeof onPressLeft === 'function' ? onPressLeft : () => navigation.goBack()}
      style={styles.leadingButton}
    >
      {left === 'back' && <Picture source={Images.arrowBack} size={16} tint={iconColor} />}
      {left === 'close' && <Icon name="close" color={ApplicationStyles.icon.iconBackButton.color} />}
      {left === 'closeWebview' && <Picture source={Images.close} size={16} />}
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  divider: { borderBottomWidth: 1, borderBottomColor: '#E4E4E4' },
  row: { flexDirection: 'row', height: Metrics.navBarHeight },
  leadingButton: { paddingHorizontal: 15, justifyContent: 'center' },
  leadingText: { alignSelf: 'center', marginLeft: theme.space.large, color: Colors.black700 },
  none: { width: 30 },
  centre: { flex: 1, justifyContent: 'center', marginHorizontal: theme.space.small },
  title: { ...Fonts.style.base18PoppinsSemiBold, color: Colors.black700 },
  subtitle: { ...Fonts.style.base12PoppinsRegular, color: Colors.black700 },
});
