/*
 * A pressable field that shows the chosen branch group, or an invitation to choose one.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { capitalise } from '@/i18n/capitalise';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * Without a `groupId` the hint appears in a lighter colour, which is the case until a group has
 * been found or chosen by hand. An id serves as its own label once capitalised: `surabaya` is
 * shown as "Surabaya". The field keeps no state, and a press only calls `onPress`.
 */
export function LocationField({ groupId, onPress }: { groupId?: string; onPress(): void }) {
  return (
    <Touchable testID="btnLocation" role="button" onPress={onPress} style={styles.field}>
      <Picture source={Images.findNearestLocation} size={20} />
      <AppText testID="txtSelected" font="base13Regular" color={groupId ? Colors.black900 : Colors.black400}>
        {groupId ? capitalise(groupId) : translate('choose_branch.choose_closest_branch')}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    height: 38,
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: theme.radius.large,
  },
});
