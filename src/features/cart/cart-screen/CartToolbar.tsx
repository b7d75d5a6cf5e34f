import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/layout/separators';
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
        style={[styles.control, styles.shrinking]}
      >
        <Picture source={Images.locationBorderBottom} size={16} />
        <AppText font="base12SemiBold" numberOfLines={1} style={styles.shrinking}>
          {groupId ? capitalise(groupId) : translate('location.branch')}
        </AppText>
        <Icon set="entypo" name="chevron-down" size={16} />
      </TouchableOsResponsive>
      <Divider />
      {hasActions && (
        <>
          <Action
            image={Images.saveCartBlue}
            label={translate('cart.save_cart_title')}
            onPress={onPressSave}
          />
          <Action image={Images.deleteCartBlue} label={translate('hapus')} onPress={onPressDelete} />
        </>
      )}
      <BranchChooserSheet ref={chooser} onClose={() => chooser.current?.close()} />
    </View>
  );
}

function Action({ image, label, onPress }: { image: number; label: string; onPress: () => void }) {
  return (
    <TouchableOsResponsive role="button" onPress={onPress} style={[styles.control, styles.action]}>
      <Picture source={image} size={16} />
      <AppText font="base12SemiBold" color={Colors.blue500}>
        {label}
      </AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 44,
    paddingHorizontal: theme.space.large,
    backgroundColor: Colors.white,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
  shrinking: { flexShrink: 1 },
  action: { marginLeft: theme.space.medium },
});
