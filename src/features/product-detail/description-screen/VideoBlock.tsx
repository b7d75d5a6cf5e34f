import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useReopening } from '@/features/web-view/useReopening';
import { translate } from '@/i18n/translator';
import { links } from '@/platform/links';
import { WebView } from '@/platform/WebView';
import { isWebAddress } from '@/platform/webAddress';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { GuideUrlView } from './GuideUrlView';

interface Props {
  videoUrls: readonly string[];
  guideUrl?: string | null;
  nameProduct: string;
}

/** The addresses are typed into the shop's catalogue, so only web addresses are loaded or opened. */
export function VideoBlock({ videoUrls, guideUrl, nameProduct }: Props) {
  const videos = [...new Set(videoUrls)].filter(isWebAddress);
  return (
    <View style={styles.block}>
      {videos.map((uri) => (
        <Video key={uri} uri={uri} />
      ))}
      {videos.length > 0 && (
        <AppText font="base12Regular" color={Colors.black500} align="justify">
          {translate('detail_product.note_youtube_content')}
        </AppText>
      )}
      {guideUrl && isWebAddress(guideUrl) ? (
        <GuideUrlView nameProduct={nameProduct} onPressGuideUrl={() => void links.open(guideUrl)} />
      ) : null}
    </View>
  );
}

function Video({ uri }: { uri: string }) {
  const { attempt, reports } = useReopening();
  return (
    <WebView
      key={attempt}
      testID="viewProductVideo"
      source={{ uri }}
      style={styles.containerYoutube}
      {...reports}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: theme.space.xl, padding: theme.space.xl, paddingBottom: 30 },
  containerYoutube: { aspectRatio: 16 / 9, overflow: 'hidden', backgroundColor: Colors.black },
});
