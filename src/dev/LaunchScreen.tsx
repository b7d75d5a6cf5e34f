import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles } from '@/theme/ApplicationStyles';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';

const NOTICE =
  'This screen only holds the place of the finished application. Nothing on it can be pressed, and nothing leads ' +
  'to it. It shows how a background, a logo and a paragraph go together. For a new screen of your own, ' +
  'follow docs/architecture.md instead of this.';

export function LaunchScreen() {
  const styles = launchScreenStyles;
  return (
    <View style={styles.mainContainer}>
      <Picture source={Images.background} fit="fill" style={styles.backgroundImage} />
      <ScrollArea contentContainerStyle={styles.container}>
        <View style={styles.centered}>
          <Picture source={Images.launch} style={styles.logo} />
        </View>
        <View style={[styles.section, styles.centered]}>
          <Picture source={Images.ready} width={Metrics.images.logo} height={Metrics.images.large} />
          <AppText style={styles.sectionText}>{NOTICE}</AppText>
        </View>
      </ScrollArea>
    </View>
  );
}

const launchScreenStyles = StyleSheet.create({
  ...ApplicationStyles.screen,
  container: { paddingBottom: Metrics.baseMargin },
  logo: { marginTop: Metrics.doubleSection, width: Metrics.images.logo, height: Metrics.images.logo },
  centered: { alignItems: 'center' },
});
