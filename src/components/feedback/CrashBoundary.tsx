import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Container } from '@/components/layout/Container';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { crashReporter } from '@/platform/crashReporter';
import { launchScreen } from '@/platform/launchScreen';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { ErrorBoundary } from './ErrorBoundary';

function report(error: unknown) {
  crashReporter.captureError(error);
  // The splash screen, which hides it, may not have been reached.
  launchScreen.hide();
}

/** An exception while drawing costs only the children: it is reported, and trying again mounts them anew. */
export function CrashBoundary({ header, children }: { header?: ReactNode; children: ReactNode }) {
  const page = (retry: () => void) => (
    <Container>
      {header}
      <View testID="viewCrash" style={styles.page}>
        <Picture source={Images.emptySearchColor} size={100} style={styles.picture} />
        <AppText role="alert" align="center">
          {translate('error.undefined')}
        </AppText>
        <SkyButton onPress={retry}>{translate('try_again')}</SkyButton>
      </View>
    </Container>
  );
  return (
    <ErrorBoundary onError={report} fallback={page}>
      {children}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: theme.space.large, padding: theme.space.xl },
  picture: { alignSelf: 'center' },
});
