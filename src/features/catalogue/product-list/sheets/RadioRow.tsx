import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { RadioButtonBlue } from '@/components/selection/RadioButton';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  label: string;
  isChosen: boolean;
  indent?: number;
  trailing?: ReactNode;
  onPress: () => void;
}

export function RadioRow({ label, isChosen, indent = 0, trailing, onPress }: Props) {
  return (
    <>
      <Touchable
        role="radio"
        aria-checked={isChosen}
        onPress={onPress}
        style={[styles.row, { paddingLeft: indent }]}
      >
        <RadioButtonBlue isActived={isChosen} inactiveColor={Colors.black200} />
        <AppText
          font={indent > 0 ? 'base14Regular' : 'base14SemiBold'}
          color={Colors.black900}
          style={styles.label}
        >
          {label}
        </AppText>
        {trailing}
      </Touchable>
      <Dash />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    paddingVertical: theme.space.medium,
  },
  label: { flex: 1 },
});
