import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import {
  TouchableOsResponsive,
  type TouchableOsResponsiveProps,
} from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { SECTION_INSET } from './sectionStyles';

interface Props {
  title: string;
  subTitle?: string;
  icon?: PictureSource;
  style?: StyleProp<ViewStyle>;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

export function SectionTitle({ title, subTitle, icon, style, children }: Props) {
  return (
    <View style={[styles.row, style]}>
      {icon ? <Picture source={icon} size={24} /> : null}
      <View style={styles.texts}>
        <AppText testID="txtTitle" role="heading" font="base16PoppinsSemiBold" color={theme.colors.black}>
          {title}
        </AppText>
        {subTitle ? (
          <AppText testID="txtSubtitle" font="base12Regular" color={theme.colors.neutral[500]}>
            {subTitle}
          </AppText>
        ) : null}
      </View>
      {children}
    </View>
  );
}

interface MoreLinkProps extends Pick<TouchableOsResponsiveProps, 'onPress' | 'testID' | 'disableDebounce'> {
  label?: string;
  color?: string;
}

export function MoreLink({
  label = translate('view_all'),
  color = theme.colors.blue[500],
  ...touch
}: MoreLinkProps) {
  return (
    <TouchableOsResponsive {...touch} role="button" hitSlop={theme.space.medium}>
      <AppText font="base12PoppinsMedium" color={color}>
        {label}
      </AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    paddingHorizontal: SECTION_INSET,
    paddingBottom: theme.space.medium,
  },
  texts: { flex: 1 },
});
