import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { HighlightedText } from '@/components/text/HighlightedText';
import { highlight } from '@/components/text/highlight';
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
  const open = useLatestCallback(onPress);
  return (
    <StackView spaceView={RowDivider}>
      {data.map(({ IDItem, Name, image, category, isAvailable }) => (
        <SuggestionRow
          key={IDItem}
          idItem={IDItem}
          name={Name}
          match={highlight(Name, query).some(({ isMatch }) => isMatch) ? query : ''}
          picture={image?.medium[0] || NO_IMAGE.medium}
          category={category[0]}
          color={isAvailable === false ? Colors.gray50 : Colors.blue130}
          onPress={open}
        />
      ))}
    </StackView>
  );
}

interface RowProps extends Pick<Props, 'onPress'>, Record<'name' | 'match' | 'picture' | 'color', string> {
  idItem: number;
  category: string | undefined;
}

/** Takes plain values, since every answer brings new records, mostly of the same products. */
const SuggestionRow = memo(function SuggestionRow(props: RowProps) {
  const { idItem, name, match, picture, category, color, onPress } = props;
  return (
    <TouchableOsResponsive
      testID="btnSuggestion"
      role="button"
      onPress={() => onPress(idItem)}
      style={styles.row}
    >
      <Picture source={picture} size={40} />
      <View style={styles.texts}>
        <HighlightedText text={name} query={match} font="base12Regular" lineHeight={16} color={color} />
        <AppText font="base11Regular" color={Colors.black400} numberOfLines={1}>
          {category}
        </AppText>
      </View>
    </TouchableOsResponsive>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.space.small,
    paddingHorizontal: theme.space.xl,
    paddingVertical: theme.space.small,
  },
  texts: { flex: 1, justifyContent: 'center' },
});
