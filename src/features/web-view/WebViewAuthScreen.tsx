/*
 * Shows a sign-in page in a web view under a header with a close button. Until the hook allows the
 * page, a loading indicator takes its place.
 */
import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { WebView } from '@/platform/WebView';
import { PageArea } from './PageArea';
import { useWebViewAuthScreen } from './useWebViewAuthScreen';

/** The hosted page of a social sign-in. The login screen below closes it when the sign-in has ended. */
export function WebViewAuthScreen() {
  const { title, isPageShown, attempt, failure, webViewProps } = useWebViewAuthScreen();
  // The header prefers the page's own title and says "Loading..." only while there is neither a
  // title nor a failure. The web view's error view is left blank because PageArea lays the retry
  // view over it.
  return (
    <Container>
      <CustomHeader left="close" title={title ?? (failure ? '' : 'Loading...')} />
      {isPageShown ? (
        <PageArea failure={failure}>
          <WebView
            key={attempt}
            {...webViewProps}
            saveFormDataDisabled
            renderLoading={() => <LoadingIndicator />}
            renderError={() => <Container />}
          />
        </PageArea>
      ) : (
        <LoadingIndicator style={styles.waiting} />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
