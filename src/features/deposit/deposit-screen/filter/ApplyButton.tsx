import { StyleSheet } from 'react-native';
import { SkyButton, type SkyButtonProps } from '@/components/buttons/SkyButton';
import { theme } from '@/theme/theme';

export function ApplyButton(props: Pick<SkyButtonProps, 'disabled' | 'onPress'>) {
  return (
    <SkyButton {...props} testID="buttonApply" style={styles.button}>
      Terapkan
    </SkyButton>
  );
}

const styles = StyleSheet.create({
  button: { height: 40, marginHorizontal: theme.space.large, marginVertical: theme.space.small },
});
