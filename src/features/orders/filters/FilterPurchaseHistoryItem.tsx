import { StyleSheet } from 'react-native';
import { type EntypoGlyph, Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

const GLYPH = { set: 'entypo', size: 18, color: Colors.black300 } as const;

interface Props {
  label?: string | null;
  isActive?: boolean;
  icon?: EntypoGlyph;
  /** The chip's id is "btn" and this; its label's "txt", this and "Label". */
  testID?: string;
  onPress: () => void;
}

/** A filter bar's chip. One without a label clears the filters. */
export function FilterPurchaseHistoryItem({ label, isActive, icon, testID, onPress }: Props) {
  return (
    <TouchableOsResponsive
      testID={testID && `btn${testID}`}
      role="button"
      accessibilityLabel={label ? undefined : 'Hapus filter'}
      onPress={onPress}
      style={[styles.chip, isActive && styles.active]}
    >
      <AppText
        testID={testID && `txt${testID}Label`}
        font="base12Regular"
        color={isActive ? Colors.blue500 : Colors.black}
      >
        {label}
      </AppText>
      {label ? <Icon {...GLYPH} name="chevron-down" style={styles.chevron} /> : null}
      {icon && <Icon {...GLYPH} name={icon} />}
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 34,
    marginRight: theme.space.medium,
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderColor: '#DCDEE2',
    borderRadius: 17,
  },
  active: { borderColor: Colors.blue500, backgroundColor: Colors.blue160 },
  chevron: { marginLeft: theme.space.medium },
});
