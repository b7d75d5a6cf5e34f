/*
 * Puts together the screen for one store's chosen option, with the state and actions that
 * `useCheckoutDetailScreen` supplies. The body shows the load failure, the placeholder, or the
 * header with its list, while the footer depends on the first load alone and so can stand under a
 * failure. Edits, the dropship switch and checkout go back to the hook as callbacks, and new
 * values come down from it. The message and the weight sheet stay mounted, so the hook can reach
 * them through its refs.
 */
import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { LoadFailure } from '../LoadFailure';
import { CartWeightOverSheet } from './CartWeightOverSheet';
import { CheckoutDetailModal } from './CheckoutDetailModal';
import { DetailPlaceholder } from './CheckoutDetailPlaceholder';
import { DetailFooter } from './DetailFooter';
import { DetailHeader } from './DetailHeader';
import { DetailList } from './DetailList';
import { useCheckoutDetailScreen } from './useCheckoutDetailScreen';

/** Its longest message tells how to go on without a product. */
const TOAST_MS = 4000;

export function CheckoutDetailScreen() {
  const { isScreenReady, powerMode } = useBaseScreen('CheckoutDetailScreen');
  // `detail` holds what was loaded and chosen; the rest, kept as `screen`, holds the actions, the
  // refs and the edit in progress.
  const { detail, ...screen } = useCheckoutDetailScreen();
  const { store, option, dataList, isFirstLoading } = detail;

  // A failure takes precedence over the placeholder. With a `powerMode` of 3 the placeholder has
  // six rows.
  const withoutStore = detail.hasFailed ? (
    <LoadFailure message={detail.error?.message} onRetry={detail.load} />
  ) : (
    <DetailPlaceholder rows={powerMode * 2} />
  );
  // `dataList` is tested apart from `option`, since an option can be known while its lines have no
  // prices yet. The `key` on the list changes with the option, so a switch mounts a new list
  // instead of keeping the old one's scroll position.
  const content =
    !isFirstLoading && store && option && dataList ? (
      <>
        <DetailHeader
          way={detail.way}
          store={store}
          option={option}
          optionIndex={detail.optionIndex}
          onSelectOption={detail.selectOption}
        />
        <DetailList
          key={detail.optionIndex}
          lists={dataList}
          optionType={option.type}
          onPressEdit={screen.openEdit}
        />
      </>
    ) : (
      withoutStore
    );

  // The sums read 0 while there is no `dataList`, so `dataList &&` passes undefined in their place
  // and the footer can tell "not known" from a true zero.
  return (
    <Container>
      <CustomHeader title={translate('checkout_detail.title')} divider />
      <View style={styles.body}>{isScreenReady && content}</View>
      {!isFirstLoading && (
        <DetailFooter
          subtotalPrice={dataList && detail.subtotalPrice}
          totalItem={dataList && detail.totalItem}
          dropship={store?.dropship}
          isDropship={screen.isDropship}
          onToggleDropship={screen.toggleDropship}
          canCheckout={screen.canCheckout}
          isValidating={screen.isValidating}
          onCheckout={screen.checkout}
        />
      )}
      <CheckoutDetailModal
        showModal={screen.edit.isOpen}
        data={screen.edit.line}
        onClose={screen.closeEdit}
        onUpdate={screen.updateQuantity}
      />
      <AlertMessage ref={screen.toast} duration={TOAST_MS} />
      <CartWeightOverSheet ref={screen.weightSheet} onClosePress={screen.leave} />
    </Container>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, overflow: 'hidden', backgroundColor: Colors.gray10 } });
