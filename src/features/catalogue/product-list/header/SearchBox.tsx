import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  keyword: string;
  /** Where a search would look. */
  scope: string;
  onPress: () => void;
  onPressClear: () => void;
}

export function SearchBox({ keyword, scope, onPress, onPressClear }: Props) {
  const hint = scope ? `Cari di ${scope}` : translate('product_list.placeholder');
  return (
    <View style={styles.box}>
      <Touchable testID="btnPlpSearch" role="button" onPress={onPress} style={styles.field}>
        <Picture source={Images.newSearchIcon} size={20} />
        <AppText
          font="base13Regular"
          color={keyword ? Colors.black900 : Colors.black300}
          numberOfLines={1}
          style={styles.text}
        >
          {keyword || hint}
        </AppText>
      </Touchable>
      {keyword !== '' && (
        <TouchableImageView
          accessibilityLabel="Hapus kata kunci"
          source={Images.newcross}
          size={12}
          onPress={onPressClear}
          style={styles.clear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    height: 36,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: theme.radius.large,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    paddingHorizontal: theme.space.small,
  },
  text: { flex: 1 },
  clear: { width: 34 },
});
