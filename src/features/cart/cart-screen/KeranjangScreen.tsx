import { useState } from 'react';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { StockSheets } from '@/features/stock/StockSheets';
import { translate } from '@/i18n/translator';
import { cardStyles } from '../cardStyles';
import { hasSelected } from '../cartRules';
import { CartBottomBar } from './CartBottomBar';
import { CartContent } from './CartContent';
import { CartLoading } from './CartLoading';
import { CartStrips } from './CartStrips';
import { CartToolbar } from './CartToolbar';
import { DeleteCartBottomSheet } from './DeleteCartBottomSheet';
import { SaveCartBottomsheet } from './SaveCartBottomsheet';
import { useCartScreen } from './useCartScreen';

interface Props {
  withBack?: boolean;
  /** Given by the navigator. */
  route?: { name: string };
}

export function KeranjangScreen({ withBack = false, route }: Props) {
  const { isScreenReady } = useBaseScreen('KeranjangScreen');
  const { cart, editing, sheets, notices, stockSheets, onInfoStockClick, openProduct } = useCartScreen();
  const [barHeight, setBarHeight] = useState(0);
  const hasAvailable = Boolean(cart.split?.available.length);
  // The tab ends at the tab bar, every other route at the edge of the screen.
  const hasInset = route?.name !== 'KERANJANG';

  const body =
    cart.isFirstLoading && cart.lines.length === 0 ? (
      <CartLoading hasInset={hasInset} />
    ) : (
      <SafeKeyboardView>
        <CartToolbar
          groupId={cart.groupId}
          hasActions={hasAvailable && hasSelected(cart.lines)}
          onPressSave={sheets.pressModalSave}
          onPressDelete={sheets.pressModalDelete}
        />
        <CartContent
          cart={cart}
          hasInset={hasInset && !hasAvailable}
          onClick={openProduct}
          onCheckChange={editing.onCheckChange}
          onUpdateItem={editing.onUpdateItem}
          onDeleteClick={sheets.onDeleteClick}
          onInfoStockClick={onInfoStockClick}
        >
          <CartStrips isSignedIn={cart.isSignedIn} watchlist={cart.watchlist} onPressItem={openProduct} />
        </CartContent>
        {hasAvailable && (
          <CartBottomBar
            lines={cart.lines}
            memberType={cart.memberType}
            hasInset={hasInset}
            isWaiting={editing.waitingFor === 'checkout'}
            onSelectAll={editing.onSelectAll}
            onCheckout={editing.onPressBayar}
            onHeight={setBarHeight}
          />
        )}
      </SafeKeyboardView>
    );

  return (
    <Container style={cardStyles.ground}>
      <CustomHeader title={translate('cart.cart')} left={withBack ? 'back' : 'none'} />
      {isScreenReady && body}
      {sheets.open === 'save' && (
        <SaveCartBottomsheet
          isLoading={sheets.isSaving}
          onClose={sheets.close}
          onPressSave={sheets.pressSaveCart}
        />
      )}
      {sheets.open === 'delete' && (
        <DeleteCartBottomSheet
          isLoading={sheets.isDeleting}
          onClose={sheets.close}
          onPressBatal={sheets.close}
          onPressDelete={sheets._deleteCart}
        />
      )}
      <StockSheets ref={stockSheets} toast={notices.toast} />
      <MessageDialog ref={notices.dialog} />
      <AlertDialog ref={notices.alert} />
      <AlertMessage
        ref={notices.toast}
        bottom={hasAvailable ? barHeight : 0}
        addSafeArea={hasInset && !hasAvailable}
      />
    </Container>
  );
}

export function SecondaryCartScreen() {
  return <KeranjangScreen withBack />;
}
