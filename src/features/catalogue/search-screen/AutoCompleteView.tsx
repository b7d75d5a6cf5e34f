import { StyleSheet, View } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { HighlightedText } from '@/components/text/HighlightedText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { NO_IMAGE } from '@/config/constants';
import type { SearchSuggestion } from '@/state/catalogue/autocomplete';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { RowDivider } from './sections';

interface Props {
  data: readonly SearchSuggestion[];
  query: string;
  onPress: (idItem: number) => void;
}

export function AutoCompleteView({ data, query, onPress }: Props) {
  return (
    <StackView spaceView={RowDivider}>
      {data.map(({ IDItem, Name, image, category, isAvailable }) => (
        <TouchableOsResponsive
          key={IDItem}
          testID="btnSuggestion"
          role="button"
          onPress={() => onPress(IDItem)}
          style={styles.row}
        >
          <Picture source={image?.medium?.[0] || NO_IMAGE.medium} size={40} />
          <View style={styles.texts}>
            <HighlightedText
              text={Name}
              query={query}
              font="base12Regular"
              lineHeight={16}
              color={isAvailable ? Colors.blue130 : Colors.gray50}
            />
            <AppText font="base11Regular" color={Colors.black400} numberOfLines={1}>
              {category?.[0]}
            </AppText>
          </View>
        </TouchableOsResponsive>
      ))}
    </StackView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.space.small,
    paddingHorizontal: theme.space.xl,
    paddingVertical: theme.space.small,
  },
  texts: { flex: 1, justifyContent: 'center' },
});
