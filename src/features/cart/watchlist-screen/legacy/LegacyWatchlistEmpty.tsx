/*
 * Fills the legacy list when it holds no entries, with a picture, an explanation, the limit box
 * and a button whose press is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { WatchlistLimitBox } from './RectangleBox';

export function LegacyWatchlistEmpty({ onPress }: { onPress: () => void }) {
  // The sentence is split into three translations so that only the middle one is bold. JSX drops
  // the line breaks between them, so any space around the bold part has to be in the translations
  // themselves.
  return (
    <StackView spacing={theme.space.xl} style={styles.view}>
      <Picture source={Images.emptyWatchList} width="100%" height={140} />
      <AppText align="center" lineHeight={22}>
        {translate('watch_list.text_empty1')}
        <Span face="OpenSansBold">{translate('watch_list.text_empty2')}</Span>
        {translate('watch_list.text_empty3')}
      </AppText>
      <WatchlistLimitBox />
      <SkyButtonLight onPress={onPress}>{translate('watch_list.buy_now')}</SkyButtonLight>
    </StackView>
  );
}

const styles = StyleSheet.create({
  view: { padding: theme.space.xxl },
});
