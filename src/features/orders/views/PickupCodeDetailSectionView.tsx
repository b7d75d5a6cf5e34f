/*
 * Shows the code a customer gives when collecting an order, or a notice about the e-mail while
 * there is no code. A feature flag picks one of two presentations, which take the same props so
 * that the section can render either without knowing which. Both put a notice above the code and
 * end up in PickupCodeLine, which does the copying.
 */
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { Barcode } from '@/components/media/Barcode';
import { AppText } from '@/components/text/AppText';
import { FeatureFlags } from '@/config/FeatureFlags';
import { settings } from '@/config/settings';
import type { CopyHandler, OrderParticulars } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { Bullet } from './Bullet';
import { PickupCodeLine } from './PickupCodeLine';
import { PickupNotice } from './PickupNotice';
import { Section, type SectionProps } from './Section';

/**
 * Built once when the module loads, so the site name is read from the settings at that moment.
 */
const EMAIL_NOTICE = `Apabila invoice telah dilunasi dan pesanan Anda telah disiapkan, Anda akan mendapat email berisi kode Pick Up yang dapat digunakan sebagai bukti pengambilan pesanan di Kasir ${settings.shop.siteName}`;

interface Props extends SectionProps {
  /** Without it the section says that the code will come by e-mail. */
  data?: Pick<OrderParticulars, 'pickup'> | null;
  onCodeCopyPress?: CopyHandler;
  /**
   * Reaches just the QR presentation. The barcode one accepts the same props but does not use it.
   */
  onPressShowQr?: () => void;
}

export function PickupCodeDetailSectionView({ data, onCodeCopyPress, onPressShowQr, ...section }: Props) {
  // An empty code is treated like a missing one and leads to the e-mail notice.
  const code = data?.pickup?.code;
  // Picks between two components defined at module level. Creating one here instead would give
  // React a new component type on each render and remount its content.
  const Presentation = FeatureFlags.pickup_code_qr ? QrPresentation : BarcodePresentation;
  return (
    <Section {...section} title={translate('detail_invoice.lekas_code_title')}>
      {code ? (
        <Presentation code={code} onCopy={onCodeCopyPress} onShowQr={onPressShowQr} />
      ) : (
        <PickupNotice>
          <AppText testID="txtInfo" font="base12Regular" align="justify">
            {EMAIL_NOTICE}
          </AppText>
        </PickupNotice>
      )}
    </Section>
  );
}

interface PresentationProps {
  code: string;
  onCopy?: CopyHandler;
  onShowQr?: () => void;
}

/**
 * Does not draw the QR code itself: the button hands over to `onShowQr`. The code is written
 * without grouping.
 */
function QrPresentation({ code, onCopy, onShowQr }: PresentationProps) {
  return (
    <>
      <PickupNotice>
        <Bullet testID="txtInfo">Gunakan kode ini untuk mengambil pesanan</Bullet>
        <Bullet testID="txtInfo">
          Harap menjaga kerahasiaan kode untuk menghindari hal-hal yang tidak diinginkan
        </Bullet>
      </PickupNotice>
      <PickupCodeLine code={code} onCopy={onCopy} />
      <SkyButtonLight onPress={onShowQr}>Scan Kode QR Pickup</SkyButtonLight>
    </>
  );
}

/**
 * The barcode and the copy button get the raw code; the grouping is for reading alone. The pattern
 * puts a space before each run of up to four characters, so ABCDEFGHIJ is shown as " ABCD EFGH
 * IJ", with the last group shorter.
 */
function BarcodePresentation({ code, onCopy }: PresentationProps) {
  return (
    <>
      <PickupNotice>
        <AppText testID="txtInfo" font="base12Regular">
          Gunakan kode ini untuk mengambil pesanan Anda
        </AppText>
      </PickupNotice>
      <Barcode testID="viewBarcode" value={code} barWidth={1} height={66} />
      <PickupCodeLine code={code} shownAs={code.replace(/.{1,4}/g, ' $&')} onCopy={onCopy} />
    </>
  );
}
