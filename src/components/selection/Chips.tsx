/*
 * Draws a pill-shaped button with a one-line label and, on either side of it, an optional extra
 * component. `state` decides the colours, whether the chip counts as selected and whether it can
 * be pressed. The chip does not change its state on a press; it reports a value, and the parent
 * passes the new state back.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/**
 * The keys define `ChipState`, so a new state cannot be added without a label colour.
 */
const LABEL_COLORS = { default: Colors.black900, active: Colors.blue500, disable: Colors.black100 };

type ChipState = keyof typeof LABEL_COLORS;

interface Props<T> extends Pick<ViewProps, 'style' | 'onLayout' | 'testID' | 'children'> {
  /** A press reports `data` or, without it, `id`. */
  data?: T;
  /**
   * Used when `data` is null or undefined; a `data` of 0 or an empty string is still reported as
   * it is.
   */
  id?: T;
  onPress?: (reported: T) => void;
  /** The label; the children stand in when it is empty. */
  value?: string;
  state?: ChipState;
  injectComponent?: ReactNode;
  injectPosition?: 'left' | 'right';
  marginLeft?: number;
  marginRight?: number;
  marginBottom?: number;
}

/**
 * With `T` defaulting to void, a chip without `data` and `id` takes an `onPress` that expects no
 * argument.
 */
function Chip<T = void>({
  data,
  id,
  onPress,
  value,
  children,
  state = 'default',
  injectComponent,
  injectPosition = 'left',
  marginLeft,
  marginRight,
  marginBottom,
  style,
  ...touchableProps
}: Props<T>) {
  return (
    <TouchableOsResponsive
      {...touchableProps}
      role="button"
      aria-selected={state === 'active'}
      disabled={state === 'disable'}
      // With neither `data` nor `id`, T is void.
      onPress={() => onPress?.((data ?? id) as T)}
      style={[
        styles.chip,
        state === 'active' && styles.active,
        { marginLeft, marginRight, marginBottom },
        style,
      ]}
    >
      {injectPosition === 'left' && injectComponent}
      <AppText font="base12Regular" color={LABEL_COLORS[state]} numberOfLines={1} style={styles.label}>
        {value || children}
      </AppText>
      {injectPosition === 'right' && injectComponent}
    </TouchableOsResponsive>
  );
}

// `memo` drops the type parameter.
export const Chips = memo(Chip) as typeof Chip;

/**
 * The order of the style list matters: `active` overrides the padding and colours of `chip`, then
 * come the margins, and the caller's `style` has the last word.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xs,
    height: 33,
    paddingHorizontal: theme.space.medium,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Colors.black100,
    backgroundColor: Colors.white,
  },
  active: {
    paddingHorizontal: theme.space.large,
    borderColor: Colors.blue500,
    backgroundColor: Colors.blue50v2,
  },
  label: { flexShrink: 1 },
});
