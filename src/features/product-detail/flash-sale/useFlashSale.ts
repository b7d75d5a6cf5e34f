import { useCallback, useRef, useState } from 'react';
import { useIsInFront } from '@/components/hooks/useIsInFront';
import { useOnChange } from '@/components/hooks/useOnChange';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { store } from '@/core/store/storeHandle';
import { useRetry } from '@/core/view-model/useRetry';
import { useFlashSaleBuy } from '@/features/cart/flash-sale/useFlashSaleBuy';
import { useValidateCheckoutEvent } from '@/features/product/useValidateCheckoutEvent';
import { useRouteParams } from '@/navigation/useAppNavigation';
import type { PageNotices } from '../pageTypes';
import type { ShownProduct } from '../product-screen/useShownProduct';
import { optionsOf, variantPairsOf } from '../variants/variantTree';
import type { FlashSaleStatus } from './FlashSaleStatusPopUp';

export function useFlashSale(
  { product, sku, entry, reloadWithoutEvent }: ShownProduct,
  notices: PageNotices,
) {
  const params = useRouteParams('ProductDetailScreen');
  const event = product?.event;
  const [status, setStatus] = useState<FlashSaleStatus>();
  // Should the reloaded product still carry the sale, the pop-up must not come back for ever.
  const hasTold = useRef(false);

  const [hasCountedDown, setCountedDown] = useState(false);
  const tell = useCallback((news: FlashSaleStatus) => {
    setCountedDown(false);
    if (!hasTold.current) setStatus(news);
    hasTold.current = true;
  }, []);
  const isSoldOut = event?.stockPercent === 100;
  useOnChange(isSoldOut, () => isSoldOut && tell('sold-out'));

  const eventId = event?.eventId || params.eventId || '';
  const { buyNow, isChecking } = useFlashSaleBuy({ ...notices, onSoldOut: () => tell('sold-out') });

  // The phone's clock may be wrong, so only the shop ends a member's sale, and is asked until it does.
  const isInFront = useIsInFront();
  const [ask, { loading: isAsking, error }] = useValidateCheckoutEvent({
    onSuccess: (answer) => answer?.isValid === false && tell('end'),
    onError: ({ code }) => code === 'SPECIAL_EVENT_STOCK_EMPTY' && tell('sold-out'),
  });
  function askForEnd() {
    // Only members buy, and the shop may refuse a guest's question.
    if (!checkIsUserLogin(store.getState().login)) tell('end');
    else void ask({ requestBody: { eventId } });
  }
  // An error without a message has raised the alert of an expired session.
  const isOpen = event && hasCountedDown && (!error || error.message !== undefined);
  useRetry(() => isAsking || askForEnd(), Boolean(isOpen && isInFront));

  function buy() {
    if (!product || !sku || !event || entry.discountPrice === undefined) return;
    hasTold.current = false;
    const [first, second] = variantPairsOf(optionsOf(product.variants), sku.id);
    buyNow({
      eventId,
      newData: {
        ...sku,
        name: product.name,
        price: entry.discountPrice,
        weight: product.weight?.value ?? 0,
        eventId: event.eventLegacyId,
        variants: { variant_1: first?.value, variant_2: second?.value, variant_color: sku.color?.name },
        IDItem: Number(params.idItemLegacy ?? params.idItem) || undefined,
      },
    });
  }

  return {
    // It would reload the page under a check that may yet open the checkout.
    status: isChecking ? undefined : status,
    isSoldOut,
    isChecking,
    buy,
    onTimerEnd() {
      setCountedDown(true);
      askForEnd();
    },
    closeStatus() {
      setStatus(undefined);
      reloadWithoutEvent();
    },
  };
}
