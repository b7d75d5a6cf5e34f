/*
 * Shows a web page under a native header, with title, back handling, injected script and load
 * decisions all supplied by the hook.
 */
import { StyleSheet } from 'react-native';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { LoadingFull } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { WebView } from '@/platform/WebView';
import { PageArea } from './PageArea';
import { useWebViewScreen } from './useWebViewScreen';

export function WebViewScreen() {
  const { page, shouldLoad, goBack, leftButton, script } = useWebViewScreen();
  // While loading, the page is made transparent, not removed, because unmounting the web view
  // would stop the very load that is awaited. The title stays empty after a failure, so that
  // "Loading..." does not stand above the retry view.
  return (
    <Container>
      <CustomHeader
        left={leftButton}
        title={page.title ?? (page.failure ? '' : 'Loading...')}
        onPressLeft={goBack}
      />
      <PageArea failure={page.failure}>
        <WebView
          key={page.attempt}
          {...page.webViewProps}
          injectedJavaScript={script}
          onShouldStartLoad={shouldLoad}
          style={[styles.body, page.isLoading && styles.hidden]}
        />
        <LoadingFull isVisible={page.isLoading || page.isTranslating} />
      </PageArea>
      <AlertDialog ref={page.alertRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  hidden: { opacity: 0 },
});
