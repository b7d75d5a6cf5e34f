import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { Text } from '@/components/text/Text';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';

interface Action {
  label: string;
  source: PictureSource;
  size: number;
  tint?: string;
  testID?: string;
}

const ACTIONS: Record<string, Action> = {
  home: { label: 'Beranda', source: Images.whiteHome, size: 18, tint: Colors.black500 },
  delete: { label: 'Hapus', source: Images.delete, size: 20, tint: Colors.black500 },
  filter: { label: 'Filter', source: Images.filterSearchResult, size: 18, tint: Colors.black500 },
  download: { label: 'Unduh', source: Images.download, size: 24, tint: Colors.black300 },
  share: { label: 'Bagikan', source: Images.shareIcon, size: 25 },
  sort: { label: 'Urutkan', source: Images.sortSearchResult, size: 18, tint: Colors.black700 },
  review: { label: 'Tulis ulasan', source: Images.addReview, size: 25 },
  search: { label: 'Cari', source: Images.searchIcon, size: 18, tint: Colors.black700, testID: 'btnSearch' },
  plus: { label: 'Tambah', source: Images.plusBlueAdd, size: 22, testID: 'btnSearch' },
};

/** The kinds that put a further button before the main one. */
const PAIRS: Record<string, { first: Action; main: string }> = {
  cart: {
    first: { label: 'Simpan keranjang', source: Images.newsaveCart, size: 20, tint: Colors.black500 },
    main: 'delete',
  },
  invoice: {
    first: { label: 'Batalkan pesanan', source: Images.cancelInvoice, size: 20, tint: Colors.black500 },
    main: 'download',
  },
};

export interface HeaderActionsProps {
  /**
   * "home", "delete", "filter", "download", "share", "sort", "review", "search", "plus", "cart",
   * "invoice", "hidden" or "none". Any other text is drawn as a text button.
   */
  right?: string | null;
  onPressRight?: () => void;
  onLongPressRight?: () => void;
  onPressRightTwo?: () => void;
  onLongPressRightTwo?: () => void;
  loadingRightTwo?: boolean;
}

export function HeaderActions({ right, loadingRightTwo, ...handlers }: HeaderActionsProps) {
  if (!right || right === 'none') return null;
  const pair = PAIRS[right];
  const main = ACTIONS[pair?.main ?? right];

  return (
    <View style={styles.actions}>
      {pair && (
        <TouchableOsResponsive
          accessibilityLabel={pair.first.label}
          onPress={handlers.onPressRightTwo}
          onLongPress={handlers.onLongPressRightTwo}
          style={styles.button}
        >
          {right === 'cart' && loadingRightTwo ? (
            <ActivityIndicator color={Colors.black700} />
          ) : (
            <ActionPicture {...pair.first} />
          )}
        </TouchableOsResponsive>
      )}
      <TouchableOsResponsive
        testID={main?.testID}
        accessibilityLabel={main?.label}
        onPress={handlers.onPressRight}
        onLongPress={handlers.onLongPressRight}
        style={styles.button}
      >
        {main && <ActionPicture {...main} />}
        {!main && right !== 'hidden' && (
          <Text type="medium" style={styles.text}>
            {right}
          </Text>
        )}
      </TouchableOsResponsive>
    </View>
  );
}

function ActionPicture({ source, size, tint }: Action) {
  return <Picture source={source} size={size} tint={tint} />;
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', marginRight: 4 },
  button: { minWidth: 44, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center' },
  text: { color: Colors.blue500 },
});
