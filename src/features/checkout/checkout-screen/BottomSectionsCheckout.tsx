import { Button } from '@/components/buttons/Button';
import { translate } from '@/i18n/translator';
import { CheckoutSection } from './CheckoutSection';

interface Props {
  isQrSSD: boolean;
  disabled: boolean;
  onpressBayar: () => void;
}

export function BottomSectionsCheckout({ isQrSSD, disabled, onpressBayar }: Props) {
  const text = translate(isQrSSD ? 'self_service.request' : 'checkout.buy');
  return (
    <CheckoutSection testID="viewBottom">
      <Button testID="btnBayar" text={text} disabled={disabled} onPress={onpressBayar} />
    </CheckoutSection>
  );
}
