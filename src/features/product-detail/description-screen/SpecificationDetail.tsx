// biome-ignore-all lint/suspicious/noArrayIndexKey: rows have no id, and their names may repeat
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import type { ProductSpecification } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { blockStyles } from './blockStyles';

export function SpecificationDetail({ itemsSpec }: { itemsSpec: readonly ProductSpecification[] }) {
  return (
    <View style={blockStyles.block}>
      <AppText role="heading" style={blockStyles.title}>
        {translate('detail_product.title_tech_spec')}
      </AppText>
      {itemsSpec.map((item, index) => (
        <SpecificationItem key={index} item={item} index={index} />
      ))}
    </View>
  );
}

function SpecificationItem({ item, index }: { item: ProductSpecification; index: number }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={[styles.row, { backgroundColor: index % 2 === 0 ? Colors.black20v2 : Colors.black40v2 }]}>
      <AppText font="base12SemiBold" style={styles.label}>
        {item.name}
      </AppText>
      <Line orientation="vertical" colors={Colors.white} />
      <View style={styles.value}>
        <AppText font="base12Regular">
          {isExpanded ? `${item.value}\n${item.otherValue}` : item.value}
        </AppText>
        {item.otherValue ? (
          <Touchable role="button" hitSlop={theme.space.small} onPress={() => setIsExpanded(!isExpanded)}>
            <AppText font="base12SemiBold" color={Colors.blue500}>
              {translate(isExpanded ? 'hide' : 'more')}
            </AppText>
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { flex: 2, maxWidth: 131, padding: theme.space.small },
  value: { flex: 3, alignItems: 'flex-start', gap: theme.space.xxs, padding: theme.space.small },
});
