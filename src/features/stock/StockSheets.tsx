/*
 * Lets a screen open the stock sheet or the reminder sheet by SKU through a ref. One Shown value
 * decides which sheet is up and what it needs, and no value means neither. A bell in the stock
 * sheet leads to the reminder and back again, while a reminder opened directly closes to the
 * screen. Both sheets read the same stock from useSkuStock.
 */
import { type Ref, type RefObject, useImperativeHandle, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { checkProfile } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ModalInfoStock, type StockSheetProduct } from './info-sheet/ModalInfoStock';
import { StockFavouriteView } from './reminder-sheet/StockFavouriteView';
import { useSkuStock } from './useSkuStock';

export interface StockSheetsHandle {
  showStockInfo(skuId: string, productSku?: StockSheetProduct | null): void;
  showReminder(skuId: string): void;
}

interface Props {
  ref: Ref<StockSheetsHandle>;
  /** The screen's toast. It confirms a reminder that was not started from the stock sheet. */
  toast: RefObject<AlertMessageHandle | null>;
}

interface Shown {
  sheet: 'info' | 'reminder';
  skuId: string;
  productSku?: StockSheetProduct | null;
  /** The branch whose bell led to the reminder sheet. */
  locationId?: string;
  /**
   * True makes the stock sheet show its success message on return from the reminder.
   */
  isReminderSet?: boolean;
}

/** The stock sheet and the reminder sheet with the way between them, for a screen that lists products. */
export function StockSheets({ ref, toast }: Props) {
  const navigation = useAppNavigation();
  const email = useAppSelector(({ login }) => checkProfile(login)?.user?.email);
  const [shown, setShown] = useState<Shown>();
  const stock = useSkuStock(shown?.skuId);

  const open = (next: Shown) => {
    // An empty SKU id opens nothing and leaves the current sheet as it is.
    if (!next.skuId) return;
    stock.load(next.skuId);
    setShown(next);
  };
  // There is no dependency list, so the handle is rebuilt on every render and its methods call the
  // current open.
  useImperativeHandle(ref, () => ({
    showStockInfo: (skuId, productSku) => open({ sheet: 'info', skuId, productSku }),
    showReminder: (skuId) => open({ sheet: 'reminder', skuId }),
  }));

  if (!shown) return null;
  if (shown.sheet === 'info') {
    return (
      <ModalInfoStock
        isLoading={stock.isLoading}
        failure={stock.failure}
        dataStocks={stock.data}
        productSku={shown.productSku}
        showSuccessMessage={shown.isReminderSet}
        onClose={() => setShown(undefined)}
        onPressRemindMe={(locationId) => setShown({ ...shown, sheet: 'reminder', locationId })}
      />
    );
  }

  // A locationId is present only when a bell led here, so it also marks the way back. Cancelling
  // returns to the stock sheet without the success message.
  const closeReminder = () =>
    setShown(shown.locationId ? { ...shown, sheet: 'info', isReminderSet: false } : undefined);
  // The success is told once: inside the stock sheet after a bell, or by the screen's toast after
  // a direct opening.
  const confirmReminder = () => {
    if (shown.locationId) return setShown({ ...shown, sheet: 'info', isReminderSet: true });
    setShown(undefined);
    toast.current?.showAlert({ imageType: 'Success', message: translate('remindme.success') });
  };
  // Loading is passed on only while there is no stock data, so a reload with data at hand does not
  // put the form back into its loading state.
  return (
    <StockFavouriteView
      skuId={shown.skuId}
      email={email}
      dataStocks={stock.data}
      isLoadStock={stock.isLoading && !stock.data}
      failure={stock.failure}
      selectedLocationId={shown.locationId}
      onPreorderPress={(url) => navigation.push('WebViewScreen', { url })}
      onClose={closeReminder}
      closeRemindMeModal={closeReminder}
      onRemindMeSuccess={confirmReminder}
    />
  );
}
