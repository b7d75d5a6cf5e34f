/*
 * Renders a product's HTML description in a web view, once the font CSS it is to be embedded with
 * has arrived. Until then the frame stands empty.
 */
import { useMemo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { descriptionDocument } from './descriptionDocument';
import { MyWebView } from './MyWebView';
import { useDescriptionFonts } from './useDescriptionFonts';

/**
 * Defined outside the component so that the web view gets the same function on each render.
 */
const renderLoading = () => <ActivityIndicator color={Colors.blue500} />;

export function DescriptionDetail({ itemDetail }: { itemDetail: string }) {
  // Undefined means that the fonts are still pending. The memo below keeps one source object until
  // the HTML or the CSS changes, so other renders do not hand the web view a new one.
  const fontCss = useDescriptionFonts();
  // The HTML may hold scripts. Without a base address it has no origin, and so no cookies or storage.
  const source = useMemo(
    () => (fontCss === undefined ? undefined : { html: descriptionDocument(itemDetail, fontCss) }),
    [itemDetail, fontCss],
  );
  return (
    <View style={styles.frame}>
      {source && <MyWebView testID="viewDescription" source={source} renderLoading={renderLoading} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: theme.space.medium, overflow: 'hidden', backgroundColor: Colors.white },
});
