/*
 * Shows the events web page between a native header and a loading layer. The hook supplies the
 * page's state, its height and the handlers for messages and navigation, and this component only
 * arranges them.
 */
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { LoadingFull } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { translate } from '@/i18n/translator';
import { WebView } from '@/platform/WebView';
import { PageArea } from './PageArea';
import { EVENT_PAGE_SCRIPT } from './pageScripts';
import { useEventListScreen } from './useEventListScreen';

export function EventListScreen() {
  const { page, height, onMessage, shouldLoad } = useEventListScreen();
  // The web view's own scrolling is off and its height comes from the hook, so the surrounding
  // area scrolls the page as one piece. A changed attempt is a new key, which mounts a fresh web
  // view.
  return (
    <Container>
      <CustomHeader title={page.title ?? translate('TorVak')} />
      <PageArea failure={page.failure}>
        <ScrollArea>
          <WebView
            key={page.attempt}
            {...page.webViewProps}
            injectedJavaScript={EVENT_PAGE_SCRIPT}
            scrollEnabled={false}
            onMessage={onMessage}
            onShouldStartLoad={shouldLoad}
            style={{ height }}
          />
        </ScrollArea>
        <LoadingFull isVisible={page.isLoading || page.isTranslating} />
      </PageArea>
      <AlertDialog ref={page.alertRef} />
    </Container>
  );
}
