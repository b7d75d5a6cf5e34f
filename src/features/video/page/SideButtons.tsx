/*
 * Draws the floating column of buttons over a video page. The basket button opens a sheet with the
 * video's products, and the other hands the video's title, caption and page address to the share
 * sheet. Whether the product sheet is open is local state that the parent never sees. A chosen
 * product travels from the sheet through this component, which adds the video's id, up to the
 * parent.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { shareSheet } from '@/platform/shareSheet';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ProductSheet } from '../products/ProductSheet';
import type { Video } from '../videoData';

interface Props {
  video: Video;
  onProductDetailPress: (videoId: string, skuId: string) => void;
}

/**
 * The page around it renders again with each progress event of the player; memo spares this column
 * that work as long as the video object and the callback stay the same.
 */
export const SideButtons = memo(function SideButtons({ video, onProductDetailPress }: Props) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const share = () =>
    void shareSheet.open({ title: video.title, message: video.caption, url: video.pageUrl });

  // The sheet knows only the sku, so the video's id is added here. Closing the sheet first means
  // that it no longer covers the page when the customer comes back from the product.
  function openProduct(skuId: string) {
    setIsSheetOpen(false);
    onProductDetailPress(video.id, skuId);
  }

  return (
    <>
      <View style={styles.column}>
        {video.skus.length > 0 && (
          <Touchable
            testID="btnVideoProducts"
            accessibilityLabel="Lihat produk"
            onPress={() => setIsSheetOpen(true)}
            style={styles.button}
          >
            <Icon name="shopping-basket" size={35} color={Colors.white} />
            <View style={styles.badge}>
              <AppText font="base11Regular" color={Colors.white} lineHeight={16}>
                {video.skus.length}
              </AppText>
            </View>
          </Touchable>
        )}
        <Touchable accessibilityLabel="Bagikan" onPress={share} style={styles.button}>
          <Icon name="share" size={24} color={Colors.white} />
        </Touchable>
      </View>
      {isSheetOpen && (
        <ProductSheet
          skus={video.skus}
          onProductDetailPress={openProduct}
          onClose={() => setIsSheetOpen(false)}
        />
      )}
    </>
  );
});

/**
 * The button's radius is half its size, 25 of 50, which makes it a circle. The badge has a minimum
 * width instead of a fixed one, so a count of several digits can widen it.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', right: theme.space.large, bottom: 210, gap: theme.space.large },
  button: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#FFFFFF33',
  },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: theme.colors.orange[500],
  },
});
