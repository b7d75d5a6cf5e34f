import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Line } from '@/components/layout/separators';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { NO_IMAGE } from '@/config/constants';
import { translate } from '@/i18n/translator';
import type { LastSeenItem } from '@/state/product/lastSeen';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export const RowDivider = () => <Line colors={Colors.gray10} padding={theme.space.xl} />;

function Heading({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.heading}>
      <AppText role="heading" font="base14PoppinsSemiBold">
        {title}
      </AppText>
      {children}
    </View>
  );
}

interface LastSeenProps {
  data: readonly LastSeenItem[];
  onPress: (item: LastSeenItem) => void;
  onDeletePress: () => void;
}

export function LastSeenView({ data, onPress, onDeletePress }: LastSeenProps) {
  return (
    <View>
      <Heading title={translate('search.last_seen')}>
        <TouchableOsResponsive role="button" hitSlop={12} onPress={onDeletePress}>
          <AppText font="base12SemiBold" color={Colors.red50}>
            {translate('hapus')}
          </AppText>
        </TouchableOsResponsive>
      </Heading>
      <ScrollArea horizontal contentContainerStyle={[styles.body, styles.pictures]}>
        {data.map((item) => (
          <TouchableImageView
            key={item.idSku ?? item.id}
            testID="btnLastSeen"
            accessibilityLabel={`Produk ${item.idSku ?? item.id}`}
            source={item.imageUrl || NO_IMAGE.medium}
            size={50}
            onPress={() => onPress(item)}
            style={styles.picture}
          />
        ))}
      </ScrollArea>
    </View>
  );
}

interface PopularProps {
  data: readonly { keyword: string }[];
  onPress: (keyword: string) => void;
}

export function SearchPopularView({ data, onPress }: PopularProps) {
  return (
    <View>
      <Heading title={translate('search.popular_search')} />
      <View style={[styles.body, styles.chips]}>
        {data.map(({ keyword }) => (
          <TouchableOsResponsive
            key={keyword}
            role="button"
            onPress={() => onPress(keyword)}
            style={styles.chip}
          >
            <AppText font="base12Regular" numberOfLines={1}>
              {keyword}
            </AppText>
          </TouchableOsResponsive>
        ))}
      </View>
    </View>
  );
}

interface LastSearchProps {
  data: readonly string[];
  onPress: (text: string) => void;
  onDeletePress: (text: string) => void;
}

export function LastSearchView({ data, onPress, onDeletePress }: LastSearchProps) {
  return (
    <View>
      <Heading title={translate('search.last_search')} />
      <StackView spaceView={RowDivider}>
        {data.map((text, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a text may be stored twice
          <View key={position} testID="viewLastSearch" style={styles.searchRow}>
            <TouchableOsResponsive role="button" onPress={() => onPress(text)} style={styles.search}>
              <Picture source={Images.clock} size={16} tint={Colors.black300} />
              <AppText numberOfLines={1} style={styles.searchText}>
                {text}
              </AppText>
            </TouchableOsResponsive>
            <TouchableImageView
              accessibilityLabel={`${translate('hapus')} ${text}`}
              source={Images.newcross}
              size={12}
              onPress={() => onDeletePress(text)}
              style={styles.cross}
            />
          </View>
        ))}
      </StackView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.xl,
    paddingTop: theme.space.large,
    paddingBottom: theme.space.medium,
  },
  body: { paddingHorizontal: theme.space.xl, paddingBottom: theme.space.large },
  pictures: { gap: theme.space.medium },
  picture: { overflow: 'hidden', borderRadius: theme.radius.large },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.small },
  chip: {
    height: 34,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: theme.space.large,
    borderRadius: 17,
    backgroundColor: Colors.gray10,
  },
  searchRow: { flexDirection: 'row', height: 44, paddingLeft: theme.space.xl },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.medium },
  searchText: { flex: 1 },
  cross: { paddingHorizontal: theme.space.xl },
});
