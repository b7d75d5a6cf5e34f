/*
 * Draws the pressable heading of a collapsible stock group. It keeps no state: the caller owns
 * isOpen and changes it in onPress.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';

interface Props {
  name: string;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * The isOpen flag sets both the chevron and aria-expanded, so screen readers hear the same state
 * that the icon shows.
 */
export function GroupHeader({ name, isOpen, onPress }: Props) {
  return (
    <Touchable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      <AppText font="base12SemiBold" color={Colors.black}>
        {`Lokasi ${name}`}
      </AppText>
      <Icon set="entypo" name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 38, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
