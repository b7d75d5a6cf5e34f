/*
 * Shows a card that leads to a product's guide, with a file icon, a title, the product's name and
 * an arrow. The whole card is one link; the parent decides what opening it means.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  nameProduct: string;
  onPressGuideUrl: () => void;
}

/**
 * The card has a fixed height, so a long name is limited to two lines and its font may shrink to
 * half its size to fit them.
 */
export function GuideUrlView({ nameProduct, onPressGuideUrl }: Props) {
  return (
    <TouchableOsResponsive role="link" onPress={onPressGuideUrl} style={styles.card}>
      <View style={styles.icon}>
        <Picture source={Images.insertDriveFile} size={30} />
      </View>
      <View style={styles.texts}>
        <AppText font="base12SemiBold">{translate('detail_product.title_guide_url')}</AppText>
        <AppText
          font="base12Regular"
          color={Colors.black500}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.5}
        >
          {nameProduct}
        </AppText>
      </View>
      <Picture source={Images.arrowRight} size={12} />
    </TouchableOsResponsive>
  );
}

/**
 * The icon column is wider than its picture of 30, which leaves 8.5 on each side and stands in for
 * left padding. The texts take all the remaining width and so push the arrow to the right.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 65,
    paddingRight: theme.space.medium,
    borderWidth: 1,
    borderRadius: theme.radius.large,
    borderColor: Colors.black50,
  },
  icon: { width: 47, alignItems: 'center' },
  texts: { flex: 1, marginRight: theme.space.small },
});
