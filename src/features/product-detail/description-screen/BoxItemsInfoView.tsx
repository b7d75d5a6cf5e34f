// biome-ignore-all lint/suspicious/noArrayIndexKey: a box may list the same line twice
import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { blockStyles } from './blockStyles';

/**
 * Lists what comes in the box under a heading and a short introduction, one bulleted text per line
 * of `items`.
 */
export function BoxItemsInfoView({ items }: { items: string }) {
  // Accepts both Windows and Unix line ends and drops empty lines: "Cable\r\n\r\nManual" gives two
  // bullets. A line of spaces is not empty and keeps its bullet.
  const lines = items.split(/\r?\n/).filter(Boolean);
  return (
    <View style={blockStyles.block}>
      <AppText role="heading" style={blockStyles.title}>
        {translate('detail_product.title_box_items_info')}
      </AppText>
      <AppText font="base12Regular" color={Colors.black500} lineHeight={20}>
        {translate('detail_product.overview_box_items_info')}
      </AppText>
      {lines.map((line, index) => (
        <AppText key={index} font="base12Regular" color={Colors.black500} lineHeight={20}>
          {`•  ${line}`}
        </AppText>
      ))}
    </View>
  );
}
