/*
 * Draws the head of the category panel: the name with a link to more, then the banner and a
 * sideways strip of featured products where the category has them. Each tap hands the stored
 * target of the pressed item to a callback, and the parent decides how to open it. The three
 * callbacks are separate so that the parent can treat each source in its own way.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { categoryStyles } from './categoryStyles';
import type { CategoryListItem, CategoryTarget } from './useGetCategory';

interface Props {
  category: CategoryListItem | undefined;
  /** For a featured product. */
  onPress: (target: CategoryTarget) => void;
  onBannerPress: (target: CategoryTarget) => void;
  /**
   * The title is passed along because the target may be missing.
   */
  onMorePress: (title: string, target?: CategoryTarget) => void;
}

/**
 * With `memo`, a redraw of the parent costs nothing here as long as the category object and the
 * three handlers stay the same.
 */
export const CategoryDetailView = memo(function CategoryDetailView({
  category,
  onPress,
  onBannerPress,
  onMorePress,
}: Props) {
  // The fallback to an empty object lets this run without a category: the name becomes empty and
  // the rest undefined. The heading and its link are still drawn then, while banner and strip are
  // left out.
  const { name = '', appScreen, banner, skus } = category ?? {};
  // The conditions end in null instead of using `&&`, since a `skus` length of 0 would otherwise
  // be rendered as a bare number outside a text, which React Native rejects. Banner and products
  // are pictures without words, so they are labelled with the title of their target or, failing
  // that, the category's name.
  return (
    <StackView spacing={Metrics.margin.medium}>
      <View style={categoryStyles.inset}>
        <AppText testID="txtName" font="base15PoppinsSemiBold" color={Colors.black900} numberOfLines={2}>
          {name}
        </AppText>
        <TouchableOsResponsive role="button" onPress={() => onMorePress(name, appScreen)} style={styles.more}>
          <AppText font="base11PoppinsSemiBold" color={Colors.blue500}>
            {translate('view_more')}
          </AppText>
          <View style={styles.arrow}>
            <Picture source={Images.arrowRight} width={5} height={8} tint={Colors.blue500} />
          </View>
        </TouchableOsResponsive>
      </View>
      {banner?.image ? (
        <TouchableOsResponsive
          testID="btnCategoryBanner"
          accessibilityLabel={banner.appScreen?.title ?? name}
          onPress={() => onBannerPress(banner.appScreen)}
          style={[categoryStyles.inset, styles.rounded, styles.banner]}
        >
          <Picture source={banner.image} width="100%" height="100%" fit="fill" />
        </TouchableOsResponsive>
      ) : null}
      {skus?.length ? (
        <ScrollArea horizontal contentContainerStyle={categoryStyles.strip}>
          {skus.map((sku, position) => (
            <TouchableOsResponsive
              // biome-ignore lint/suspicious/noArrayIndexKey: the pictures have no id
              key={position}
              testID="btnCategorySku"
              accessibilityLabel={sku.appScreen?.title ?? name}
              onPress={() => onPress(sku.appScreen)}
              style={styles.rounded}
            >
              <Picture source={sku.image} width={85} height={120} fit="cover" />
            </TouchableOsResponsive>
          ))}
        </ScrollArea>
      ) : null}
    </StackView>
  );
});

/**
 * The banner's height follows from its width: 242 wide gives 152 high. The picture fills 100% of
 * that, so without the ratio it would have no height to fill. `overflow` is needed for the rounded
 * corners to clip the pictures.
 */
const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  arrow: { width: 21, height: 21, alignItems: 'center', justifyContent: 'center' },
  rounded: { overflow: 'hidden', borderRadius: Metrics.radius.small },
  banner: { aspectRatio: 121 / 76 },
});
