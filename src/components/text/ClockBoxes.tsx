import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { twoDigits } from '@/i18n/clock';
import { Colors } from '@/theme/Colors';
import { AppText, type FontPreset } from './AppText';

const UNITS = ['hours', 'minutes', 'seconds'] as const;

interface Props {
  left: Record<(typeof UNITS)[number], number>;
  font: FontPreset;
  /** Between the boxes and the dots, and between the dots. */
  gap: number;
  boxStyle: StyleProp<ViewStyle>;
  dotStyle: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A sale's remaining time: white figures in three boxes, with a colon of two dots between them. */
export function ClockBoxes({ left, font, gap, boxStyle, dotStyle, style }: Props) {
  return (
    <View testID="viewCountDown" role="timer" style={[styles.row, { gap }, style]}>
      {UNITS.map((unit) => (
        <Fragment key={unit}>
          {unit !== 'hours' && (
            <View style={{ gap }}>
              <View style={dotStyle} />
              <View style={dotStyle} />
            </View>
          )}
          <View style={boxStyle}>
            <AppText font={font} color={Colors.white} align="center">
              {twoDigits(left[unit])}
            </AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
