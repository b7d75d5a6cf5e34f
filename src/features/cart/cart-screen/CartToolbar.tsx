import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { BranchChooserSheet, type BranchChooserSheetHandle } from '@/features/branch/BranchChooserSheet';
import { capitalise } from '@/i18n/capitalise';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  groupId: string | undefined;
  hasActions: boolean;
  onPressSave: () => void;
  onPressDelete: () => void;
}

export function CartToolbar({ groupId, hasActions, onPressSave, onPressDelete }: Props) {
  const chooser = useRef<BranchChooserSheetHandle>(null);
  return (
    <View style={styles.bar}>
      <TouchableOsResponsive
        testID="btnCartBranch"
        role="button"
        onPress={() => chooser.current?.show()}
        style={styles.control}
      >
        <Picture source={Images.locationBorderBottom} size={16} />
        <AppText font="base12SemiBold">
          {groupId ? capitalise(groupId) : translate('location.branch')}
        </AppText>
        <Icon set="entypo" name="chevron-down" size={16} />
      </TouchableOsResponsive>
      {hasActions && (
        <View style={styles.actions}>
          <Action
            image={Images.saveCartBlue}
            label={translate('cart.save_cart_title')}
            onPress={onPressSave}
          />
          <Action image={Images.deleteCartBlue} label={translate('hapus')} onPress={onPressDelete} />
        </View>
      )}
      <BranchChooserSheet ref={chooser} onClose={() => chooser.current?.close()} />
    </View>
  );
}

function Action({ image, label, onPress }: { image: number; label: string; onPress: () => void }) {
  return (
    <TouchableOsResponsive role="button" onPress={onPress} style={styles.control}>
      <Picture source={image} size={16} />
      <AppText font="base12SemiBold" color={Colors.blue500}>
        {label}
      </AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  // Large fonts take a second row.
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: theme.space.medium,
    paddingHorizontal: theme.space.large,
    backgroundColor: Colors.white,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs, minHeight: 44 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.medium },
});
