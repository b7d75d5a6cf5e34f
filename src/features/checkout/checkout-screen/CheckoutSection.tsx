import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SectionSpacer } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props extends Pick<ViewProps, 'testID' | 'onLayout' | 'children'> {
  title?: string;
  titleTestID?: string;
  /** Stands at the right of the title. */
  aside?: ReactNode;
}

/** A white block of the checkout, with the grey band under it. */
export function CheckoutSection({ title, titleTestID, aside, children, ...viewProps }: Props) {
  return (
    <View {...viewProps}>
      <View style={styles.block}>
        {title ? (
          <View style={[sectionStyles.spread, styles.title]}>
            <AppText testID={titleTestID} role="heading" font="base14SemiBold">
              {title}
            </AppText>
            {aside}
          </View>
        ) : null}
        {children}
      </View>
      <SectionSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: theme.space.medium, padding: theme.space.large, backgroundColor: Colors.white },
  title: { flexWrap: 'wrap' },
});

export const sectionStyles = StyleSheet.create({
  box: {
    padding: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.black50,
    borderRadius: theme.radius.xl,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.small,
  },
  fill: { flex: 1 },
  /** Holds texts and their `amount`, which goes below them when a large font leaves it no room. */
  priced: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.small },
  amount: { marginLeft: 'auto' },
});
