import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { HomeLink } from '../homeData';
import { SectionTitle } from './SectionTitle';
import { SECTION_INSET, sectionStyles } from './sectionStyles';

const TITLE = '#HematTiapHari';
const COLUMNS = 4;
const SHOWN_CELLS = 2 * COLUMNS;
const CELL_WIDTH = Math.min(78, Math.floor((Metrics.screenWidth - 2 * SECTION_INSET) / COLUMNS));
const COLUMN_GAP = Math.floor(
  (Metrics.screenWidth - 2 * SECTION_INSET - COLUMNS * CELL_WIDTH) / (COLUMNS - 1),
);

interface Props {
  data: readonly HomeLink[];
  onPress(item: HomeLink): void;
}

export function TorvakValueView({ data, onPress }: Props) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const hasMore = data.length > SHOWN_CELLS;

  const cellsOf = (items: Props['data']) =>
    items.map((item) => (
      <Cell
        key={item.title}
        title={item.title}
        picture={item.image}
        onPress={() => {
          setIsSheetOpen(false);
          onPress(item);
        }}
      />
    ));

  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle title={TITLE} />
      <View style={styles.grid}>
        {cellsOf(hasMore ? data.slice(0, SHOWN_CELLS - 1) : data)}
        {hasMore && (
          <Cell
            title="Lainnya"
            picture={Images.torvakValueShowAnother}
            onPress={() => setIsSheetOpen(true)}
          />
        )}
      </View>
      {isSheetOpen && (
        <BottomSheet testID="viewValueSheet" hideHeader onClose={() => setIsSheetOpen(false)}>
          <View style={styles.dragBar} />
          <SectionTitle title={TITLE} />
          <View style={[styles.grid, styles.sheetGrid]}>{cellsOf(data)}</View>
        </BottomSheet>
      )}
    </View>
  );
}

function Cell({ title, picture, onPress }: { title: string; picture: PictureSource; onPress(): void }) {
  return (
    <Touchable testID="btnValueItem" role="button" onPress={onPress} style={styles.cell}>
      <View style={styles.holder}>
        <Picture source={picture} size={28} />
      </View>
      <AppText font="base10Regular" align="center" lineHeight={14} numberOfLines={2}>
        {title}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: COLUMN_GAP,
    rowGap: theme.space.xxs,
    paddingHorizontal: SECTION_INSET,
  },
  sheetGrid: { paddingBottom: theme.space.large },
  cell: { width: CELL_WIDTH, minHeight: 73, alignItems: 'center', gap: theme.space.xxs },
  holder: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.blue50v2,
  },
  dragBar: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: theme.space.medium,
    borderRadius: theme.radius.small,
    backgroundColor: Colors.black100,
  },
});
