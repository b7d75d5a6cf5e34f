import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { PinCodeInput, PinDot } from '@/components/inputs/PinCodeInput';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { PIN_LENGTH } from './usePinEntry';

interface Props {
  ref: Ref<TextInput>;
  value: string;
  isMasked: boolean;
  error: string;
  errorTestID: string;
  onTextChange: (digits: string) => void;
}

/** Keeps password managers and keyboards from remembering the digits. */
const NO_AUTOFILL = { autoComplete: 'off', importantForAutofill: 'no' } as const;

export function PinCells({ isMasked, error, errorTestID, ...field }: Props) {
  return (
    <View style={styles.block}>
      <PinCodeInput
        {...field}
        testID="textInput"
        codeLength={PIN_LENGTH}
        restrictToNumbers
        password={isMasked}
        mask={<PinDot />}
        error={error !== ''}
        inputProps={NO_AUTOFILL}
      />
      {error ? (
        <AppText testID={errorTestID} role="alert" font="base12Regular" color={Colors.red600} align="center">
          {error}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: theme.space.medium, marginVertical: theme.space.large },
});
