/*
 * Lays out the saved-cart page: a header, a body that is either four placeholders or the list, and
 * two dialogs. State and handlers come from one hook, whose result is spread over the list, its
 * rows and its empty view. The hook opens the dialogs through the refs that are attached here, so
 * a dialog removed from this tree would silently stop appearing.
 */
import { StyleSheet } from 'react-native';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { RetryView } from '@/components/feedback/RetryView';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { cardStyles } from '../cardStyles';
import { SavedCartEmpty } from './SavedCartEmpty';
import { SavedCartItem2, SavedCartItemPlaceholder } from './SavedCartItem2';
import { useSavedCartScreen } from './useSavedCartScreen';

export function SavedCartScreen2() {
  // Becomes the bottom margin of the note under the list, which leaves room for the navigation bar
  // once the list is scrolled to its end.
  const { navBarPaddingBottom } = useBarMetrics();
  const { isScreenReady } = useBaseScreen('SavedCartScreen2');
  const screen = useSavedCartScreen();

  // An empty list has two meanings, told apart by the failure: with one, the message and a retry
  // are shown; without one, the invitation to open the cart.
  const body = screen.isFirstLoading ? (
    [1, 2, 3, 4].map((key) => <SavedCartItemPlaceholder key={key} />)
  ) : (
    <List
      data={screen.carts}
      keyExtractor={(cart) => String(cart.IDCart)}
      renderItem={({ item }) => (
        <SavedCartItem2 item={item} onPressDetail={screen.openDetail} onPressRemove={screen.askToRemove} />
      )}
      onRefresh={screen.load}
      ListEmptyComponent={
        screen.failure ? <RetryView {...screen.failure} /> : <SavedCartEmpty onPressCart={screen.openCart} />
      }
      ListFooterComponent={
        <AppText
          font="base10Regular"
          color={Colors.gray75}
          align="center"
          style={[styles.note, { marginBottom: navBarPaddingBottom }]}
        >
          {translate('saved_cart.limit')}
        </AppText>
      }
    />
  );

  // The dialogs stand outside the readiness check, so their refs are attached even while the body
  // is held back.
  return (
    <Container style={cardStyles.ground}>
      <CustomHeader title={translate('navigation.saved_cart')} />
      {isScreenReady && body}
      <AlertDialog ref={screen.alert} />
      <MessageDialog ref={screen.dialog} />
    </Container>
  );
}

const styles = StyleSheet.create({
  note: { padding: theme.space.large },
});
