/*
 * Holds the building blocks that the order sections share: the white block with an optional
 * heading, a grey label, and two ways to set a label against its value. The exported styles are
 * used on their own too, by chips, code lines and loading skeletons, so a change to them reaches
 * well beyond this module.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export interface SectionProps {
  /**
   * Applied after the section's own style, so a caller can override single values such as the
   * padding.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A white block of an order's page. */
export function Section({
  title,
  style,
  testID,
  children,
}: SectionProps & { title?: string; children: ReactNode }) {
  return (
    <View testID={testID} style={[sectionStyles.section, style]}>
      {title ? (
        <AppText testID="txtTitle" role="heading" font="base14PoppinsSemiBold">
          {title}
        </AppText>
      ) : null}
      {children}
    </View>
  );
}

/**
 * Holds at most two lines and may shrink, so a long label gives way to its neighbour in a row.
 */
export function Label({ text, testID }: { text: string; testID?: string }) {
  return (
    <AppText
      testID={testID}
      font="base12Regular"
      color={Colors.black500}
      numberOfLines={2}
      style={styles.label}
    >
      {text}
    </AppText>
  );
}

/** A label on the left, and its value (a text, or the children) at the right edge. */
export function ValueRow({
  label,
  value,
  children,
}: {
  label: string;
  value?: string;
  /**
   * Takes precedence over `value`, which is used when the children are null or undefined. A child
   * of `false` counts as given and leaves the right side empty.
   */
  children?: ReactNode;
}) {
  return (
    <View style={sectionStyles.spread}>
      <Label text={label} />
      {children ?? <AppText font="base12SemiBold">{value}</AppText>}
    </View>
  );
}

/** A label column and a wider value column. */
export function ColumnRow({ left, children }: { left: ReactNode; children?: ReactNode }) {
  // The left side is laid out as a row, so a label can have a button next to it, while children on
  // the right stack downwards.
  return (
    <View style={styles.columns}>
      <View style={styles.labelColumn}>{left}</View>
      <View style={styles.valueColumn}>{children}</View>
    </View>
  );
}

/**
 * `stackAtEnd` has an automatic left margin, which pushes it to the right edge even when it is
 * alone on its line.
 */
export const sectionStyles = StyleSheet.create({
  section: { gap: theme.space.medium, padding: theme.space.large, backgroundColor: Colors.white },
  spread: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.space.medium },
  inline: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
  stack: { gap: theme.space.xxs },
  stackAtEnd: { gap: theme.space.xxs, alignItems: 'flex-end', marginLeft: 'auto' },
  centred: { alignItems: 'center', gap: theme.space.xs },
});

/**
 * The columns share the width left after the gap as 3 to 5: out of 320, the label gets 120 and the
 * value 200. Being fixed shares, they line up from one row to the next.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.space.medium },
  labelColumn: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  valueColumn: { flex: 5, gap: theme.space.xxxs },
});
