import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { systemAlert } from '@/platform/systemAlert';
import type { PageNotices } from '../pageTypes';

/**
 * Closes a page that cannot show its product. By the time of a late answer the customer may have gone on, perhaps to
 * pay, so a covered page stays silent until they come back.
 */
export function useLeavePage({ dialog }: PageNotices, hasProduct: boolean) {
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();

  // The product is asked for again by itself, and may have come while the dialog was open.
  const leaveWithoutProduct = useLatestCallback(() => hasProduct || navigation.goBack());
  const leaveAsUnknown = () =>
    whenInFront(() =>
      systemAlert.show('', translate('detail_product.product_not_found'), [
        // A link may have opened another page under the alert.
        { text: translate('detail_product.ok_capital'), onPress: () => whenInFront(leaveWithoutProduct) },
      ]),
    );
  function leaveWith(message: string) {
    if (!navigation.isFocused()) return;
    dialog.current?.showAlert({ message, positiveButton: { name: 'Ok', onClick: leaveWithoutProduct } });
  }

  return { leaveAsUnknown, leaveWith };
}
