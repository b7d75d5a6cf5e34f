/*
 * Shows a centred picture, title and message for an empty result, an event still to come or one
 * that is over; `about` picks the entry from a table of keys.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { type TranslationKey, translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { type ImageKey, Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * The order is picture, title, message. `satisfies` checks the keys but keeps the entries' names,
 * so `about` accepts only these; a Record<string, …> annotation would let any string through.
 */
const NOTICES = {
  empty: ['emptySearchResultBox', 'search.ooops', 'search.sub_empty_result_not_found'],
  upcoming: ['dealUpcoming', 'event.please_wait', 'event.please_wait_description'],
  finished: ['dealEnd', 'event.deal_end', 'event.deal_end_description'],
} satisfies Record<string, [ImageKey, TranslationKey, TranslationKey]>;

/**
 * Only the empty notice has a test ID, the same one that the newer layout's message carries in
 * EmptyList.
 */
export function LegacyNotice({ about }: { about: keyof typeof NOTICES }) {
  const [picture, title, message] = NOTICES[about];
  return (
    <View style={styles.notice}>
      <Picture source={Images[picture]} size={113} />
      <AppText font="base18SemiBold">{translate(title)}</AppText>
      <AppText
        testID={about === 'empty' ? 'txtEmptyMessage' : undefined}
        color={Colors.black500}
        align="center"
      >
        {translate(message)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: theme.space.small,
    marginVertical: 50,
    paddingHorizontal: theme.space.large,
  },
});
