/*
 * Provides the two kinds of row in the account menu, one that reacts to a press and one with a
 * switch. Both use RowLabel for the picture and text and share the same row style, so they line up
 * within a card.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { Switch } from '@/components/selection/Switch';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface LabelProps {
  text: string;
  imgSource: PictureSource;
}

/**
 * Returns a fragment, so the picture and the text become direct children of the row and take its
 * gap. The text's flex pushes whatever follows to the far edge.
 */
function RowLabel({ text, imgSource }: LabelProps) {
  return (
    <>
      <Picture source={imgSource} size={24} tint={Colors.blue500} />
      <AppText style={styles.text}>{text}</AppText>
    </>
  );
}

export function ProfileRowItem({ onPress, ...label }: LabelProps & { onPress: () => void }) {
  return (
    <TouchableOsResponsive accessibilityLabel={label.text} style={styles.row} onPress={onPress}>
      <RowLabel {...label} />
      <Icon name="navigate-next" size={24} color={Colors.black300} />
    </TouchableOsResponsive>
  );
}

type SwitchProps = LabelProps & { switchValue: boolean; disabled: boolean; toggleSwitch: () => void };

/**
 * Here the row itself is not touchable, just the switch. toggleSwitch takes no argument, so its
 * owner must work out the new value from the current one.
 */
export function SwitchButton({ switchValue, disabled, toggleSwitch, ...label }: SwitchProps) {
  return (
    <View style={styles.row}>
      <RowLabel {...label} />
      <Switch
        accessibilityLabel={label.text}
        value={switchValue}
        disabled={disabled}
        onValueChange={toggleSwitch}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    minHeight: 48,
    paddingHorizontal: theme.space.large,
  },
  text: { flex: 1 },
});
