import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { RemoveModals } from '@/components/dialogs/RemoveModals';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { translate } from '@/i18n/translator';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { cardStyles } from '../cardStyles';
import { DetailSavedCartItem } from './DetailSavedCartItem';
import { InputModals } from './InputModals';
import { useDetailSavedCartScreen } from './useDetailSavedCartScreen';

/** Navigating here again reuses the screen, so each saved cart has a page of its own. */
export function DetailSavedCartScreen2() {
  const { id } = useRouteParams('DetailSavedCartScreen');
  return <SavedCartPage key={id} />;
}

function SavedCartPage() {
  const { navBarPaddingBottom } = useBarMetrics();
  const screen = useDetailSavedCartScreen();
  const closeModal = () => screen.setModal(undefined);

  const header = (
    <>
      <View style={[cardStyles.card, cardStyles.row, styles.padded]}>
        <AppText testID="txtSavedCartName" numberOfLines={1} style={cardStyles.wide}>
          {screen.name}
        </AppText>
        <TouchableImageView
          accessibilityLabel={translate('modals.ubah')}
          source={Images.editNavyBlue}
          size={18}
          hitSlop={theme.space.medium}
          onPress={() => screen.setModal('rename')}
        />
      </View>
      <View style={[cardStyles.row, styles.padded]}>
        <AppText font="base12SemiBold">{translate('saved_cart.list')}</AppText>
        <AppText font="base10Regular" color={Colors.gray75}>
          {screen.date}
        </AppText>
      </View>
    </>
  );

  return (
    <Container style={cardStyles.ground}>
      <CustomHeader
        title={translate('navigation.saved_cart')}
        right="delete"
        onPressRight={() => screen.setModal('delete')}
      />
      <List
        data={screen.products}
        renderItem={({ item }) => (
          <DetailSavedCartItem
            item={item}
            onPressTitle={screen.openProduct}
            onPressRight={screen.addToWatchlist}
          />
        )}
        ListHeaderComponent={header}
        ListFooterComponent={
          <View style={[styles.padded, { marginBottom: navBarPaddingBottom }]}>
            <SkyButton style={styles.button} onPress={screen._addItemsToCart}>
              {translate('saved_cart.add')}
            </SkyButton>
          </View>
        }
      />
      <InputModals
        visible={screen.modal === 'rename'}
        data={screen.name}
        onPress={closeModal}
        onPressAction={screen._pressRename}
      />
      <RemoveModals
        visible={screen.modal === 'delete'}
        text={translate('modals.remove_saved_cart')}
        onPress={closeModal}
        onPressAction={screen.deleteCart}
      />
      <AlertDialog ref={screen.alert} />
      <LoadingModal visible={screen.isLoading} />
    </Container>
  );
}

const styles = StyleSheet.create({
  padded: { padding: theme.space.large },
  button: { height: Metrics.button.height },
});
