import { type RefObject, useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useDownloadInvoice, useDownloadWarrantyBySku } from '@/features/orders/hooks/useDownloadLinks';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { systemAlert } from '@/platform/systemAlert';
import { pdfNameOf } from './detailRules';

const askForStorage = () =>
  permissions.request('storage', {
    title: translate('permission.write_external_title'),
    message: translate('permission.write_external_detail'),
    buttonNegative: translate('permission.batal'),
    buttonPositive: translate('permission.ok'),
  });

/** Saves an order's PDF files. Android shows their progress itself; on iOS `progressToast` does. */
export function useOrderDownloads(toast: RefObject<AlertMessageHandle | null>) {
  const progressToast = useRef<AlertMessageHandle>(null);
  const navigation = useAppNavigation();

  function fail(message = translate('error.undefined')) {
    progressToast.current?.hideAlert();
    if (navigation.isFocused()) toast.current?.showAlert({ message });
    // The customer has gone on, and still waits for the file.
    else systemAlert.show(translate('history.download_failed'), message, [{ text: translate('ok') }]);
  }

  async function start(request: () => void) {
    const isIos = device.os === 'ios';
    if (!isIos && (await askForStorage()) !== 'granted')
      return fail(translate('permission.write_external_denied'));
    // One toast stands for all files on their way: a second press for one of them has no end of its own.
    progressToast.current?.hideAlert();
    (isIos ? progressToast : toast).current?.showAlert({ message: translate('download.download') });
    request();
  }

  const saveAs = (description: string) => ({
    onSuccess(url: string) {
      const fileName = pdfNameOf(url);
      if (!fileName) return fail();
      files.savePdf({ url, fileName, description }).then(
        () => progressToast.current?.hideAlert(),
        () => fail(),
      );
    },
    onError: (_code: string, message: string) => fail(message || undefined),
  });
  const requestInvoice = useDownloadInvoice(saveAs('Invoice Torvak Store.'));
  const requestWarranty = useDownloadWarrantyBySku(saveAs('Torvak Store.'));

  return {
    progressToast,
    downloadInvoice: (legacyId: number) => start(() => requestInvoice(legacyId)),
    downloadWarranty: (invoiceId: number, skuCode: string) =>
      start(() => requestWarranty({ invoiceId, skuCode })),
  };
}
