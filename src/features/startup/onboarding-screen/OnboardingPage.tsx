/*
 * Draws one page of the introduction, a picture above a title and a description. The page's id
 * alone selects all three.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

/**
 * Each id is part of the names looked up below: 2 leads to `onboarding2`,
 * `onboarding.item_2_title` and `onboarding.item_2_desc`. Another page therefore needs a picture
 * and two texts under its number. The order here is the order of the pages.
 */
export const ONBOARDING_PAGES = [1, 2, 3, 4] as const;

export function OnboardingPage({ id }: { id: (typeof ONBOARDING_PAGES)[number] }) {
  // Keeps the picture clear of the bar at the top, since the page itself starts at the screen's
  // edge.
  const { navBarPaddingTop } = useBarMetrics();
  return (
    <View testID={`viewItem${id}`} style={styles.page}>
      <View testID="viewImgBackground" style={[styles.pictureArea, { paddingTop: navBarPaddingTop }]}>
        <Picture source={Images[`onboarding${id}`]} width="100%" height="100%" contentPosition="bottom" />
      </View>
      <View style={styles.textArea}>
        <AppText
          testID="txtTitle"
          font="base18SemiBold"
          lineHeight={24}
          color={Colors.black900}
          align="center"
        >
          {translate(`onboarding.item_${id}_title`)}
        </AppText>
        <AppText
          testID="txtDescription"
          font="base13Regular"
          lineHeight={21}
          color={Colors.black500}
          align="center"
        >
          {translate(`onboarding.item_${id}_desc`)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The picture takes the height that the texts leave, and stands at the bottom of its area, close
 * to the title.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  pictureArea: { flex: 1, paddingHorizontal: theme.space.xxl },
  // Grows with large text, and the picture gives way.
  textArea: {
    minHeight: '36%',
    gap: theme.space.medium,
    paddingTop: 30,
    paddingHorizontal: theme.space.large,
  },
});
