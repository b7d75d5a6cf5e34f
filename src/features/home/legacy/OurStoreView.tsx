/*
 * Draws the store section: a title and a banner with a picture, a line of text and a button. The
 * button reports the press and then gives the parent the address of the contact page with its web
 * view type, so navigation stays outside this component.
 */
import { StyleSheet, View } from 'react-native';
import { Button, ButtonSize } from '@/components/buttons/Button';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { translate } from '@/i18n/translator';
import { WebviewType } from '@/navigation/params/shell';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { SectionTitle } from '../sections/SectionTitle';
import { SECTION_INSET, sectionStyles } from '../sections/sectionStyles';

export function OurStoreView({ onPress }: { onPress(url: string, type: WebviewType): void }) {
  // The address is built at the press, so it follows the value `WebUrlHolder.webUrl` has at that
  // moment.
  const openContactPage = () => {
    AnalyticsEvents.ourStore();
    onPress(getGeneralUrl(WebUrlHolder.webUrl).contact, WebviewType.CONTACT_US);
  };
  // The picture comes first and fills the banner, which puts the text and the button on top of it.
  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle title={translate('home.our_store')} />
      <View style={styles.banner}>
        <Picture source={Images.bannerOurStore} fit="cover" style={StyleSheet.absoluteFill} />
        <AppText font="base12SemiBold" color={Colors.white} style={styles.info}>
          {translate('home.our_store_info')}
        </AppText>
        <Button
          testID="btnOurStore"
          text={translate('more')}
          buttonSize={ButtonSize.SMALL}
          onPress={openContactPage}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The height grows with the screen: 96 at a width of 375, 192 at 750. `overflow` cuts the picture
 * to the rounded corners, and `info` takes the width that the button leaves.
 */
const styles = StyleSheet.create({
  banner: {
    height: (96 * Metrics.screenWidth) / 375,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    overflow: 'hidden',
    marginHorizontal: SECTION_INSET,
    marginBottom: theme.space.xxl,
    paddingHorizontal: theme.space.large,
    borderRadius: theme.radius.xl,
  },
  info: { flex: 1 },
  button: { height: 40 },
});
