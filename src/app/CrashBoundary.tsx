import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Container } from '@/components/layout/Container';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { crashReporter } from '@/platform/crashReporter';
import { launchScreen } from '@/platform/launchScreen';
import { theme } from '@/theme/theme';

/** Without it, an exception while drawing unmounts the whole application. Trying again starts at the splash screen. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.captureError(error);
    // The splash screen, which hides it, may not have been reached.
    launchScreen.hide();
  }

  override render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <Container testID="viewCrash" role="alert" style={styles.page}>
        <AppText align="center">{translate('error.undefined')}</AppText>
        <SkyButton onPress={() => this.setState({ hasCrashed: false })}>{translate('try_again')}</SkyButton>
      </Container>
    );
  }
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: theme.space.large, padding: theme.space.xl },
});
