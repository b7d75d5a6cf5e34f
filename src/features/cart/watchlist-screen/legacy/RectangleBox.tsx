/*
 * Draws the watchlist's info text in a bordered box, for use above the legacy list and within its
 * empty state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `containerStyle` comes last, so a caller can add to the box's own style or override it, as the
 * screen does with a margin.
 */
function RectangleBox({ containerStyle, children }: Props & { children: ReactNode }) {
  return <View style={[styles.box, containerStyle]}>{children}</View>;
}

/**
 * Without a `containerStyle` the box has no outer margin, which suits a parent that spaces its
 * children itself.
 */
export function WatchlistLimitBox(props: Props) {
  return (
    <RectangleBox {...props}>
      <AppText font="base10Regular" color={Colors.gray75} align="center">
        {translate('watch_list.info_text')}
      </AppText>
    </RectangleBox>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: theme.space.medium,
    borderWidth: theme.borderWidths.small,
    borderColor: Colors.gray30,
    borderRadius: theme.radius.medium,
  },
});
