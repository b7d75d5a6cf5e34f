import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { VerifyBottomSheet } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { AddressOptionsBottomSheet } from '@/features/address/sheets/AddressOptionsBottomSheet';
import { DeleteAddressBottomSheet } from '@/features/address/sheets/DeleteAddressBottomSheet';
import { goesByCourier, isPickup, needsAddress, takesVouchers } from '@/features/orders/placing/invoiceTypes';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { surchargesOf } from '../charges';
import { INSURANCE_UNKNOWN, LoadFailure } from '../LoadFailure';
import { AddressSection } from './address/AddressSection';
import { ChooseAddressBottomSheet } from './address/ChooseAddressBottomSheet';
import { BottomSectionsCheckout } from './BottomSectionsCheckout';
import { CheckoutSection, sectionStyles } from './CheckoutSection';
import { ShippingFeeCod } from './delivery/ShippingFeeCod';
import { ShippingMethodOnline } from './delivery/ShippingMethodOnline';
import { OrderTotalView } from './OrderTotalView';
import { ShoppingMethodPlaceholder } from './placeholders';
import { shownLines } from './purchase';
import { SectionProductList } from './SectionProductList';
import { ShoppingMethodView } from './ShoppingMethodView';
import { shoppingMethodTexts } from './shoppingMethodTexts';
import { useCheckoutScreen } from './useCheckoutScreen';
import { VoucherSection } from './voucher/VoucherSection';

export function CheckoutScreen() {
  const bottomPadding = useBottomPadding();
  const { purchase, invoice, addresses, delivery, voucher, verification, scroll, ...screen } =
    useCheckoutScreen();
  const { route, method, invoiceType } = purchase;
  const isQrSSD = Boolean(route.qrData);
  const { insurance_information: insurance, kordavi_data: partner } = invoice.information ?? {};

  return (
    <Container style={styles.screen}>
      <CustomHeader backId="back.checkout" title={translate('checkout.title')} divider />
      <ScrollArea ref={scroll.ref} contentContainerStyle={bottomPadding}>
        {screen.isCheckingToken ? (
          <ShoppingMethodPlaceholder />
        ) : (
          <ShoppingMethodView type={invoiceType} {...shoppingMethodTexts(purchase, screen.counterName)} />
        )}
        {addresses.failure && <LoadFailure {...addresses.failure} />}
        {needsAddress(invoiceType) && !addresses.isLoading && !addresses.failure && (
          <AddressSection
            addressData={addresses.current}
            onPressAddAddress={addresses.add}
            onPressheader={addresses.change}
            onLayout={scroll.track('address')}
          />
        )}
        {screen.hasPrices && <SectionProductList data={shownLines(purchase)} isQrSSD={isQrSSD} />}
        {method.cod && (
          <ShippingFeeCod data={method.name} feeData={delivery.codBand} isLoading={delivery.isLoading} />
        )}
        {goesByCourier(invoiceType) && !addresses.isLoading && !addresses.failure && (
          <ShippingMethodOnline
            couriers={delivery.couriers}
            selected={delivery.courier}
            loading={delivery.isLoading}
            cityChoosen={route.cityChosenMethod?.City}
            insurance={surchargesOf(method, insurance).protectionAmount}
            isAddressEmpty={!addresses.current}
            onOpen={delivery.loadIfMissing}
            onPressApply={delivery.changeCourier}
            onLayout={scroll.track('delivery')}
          />
        )}
        {takesVouchers(invoiceType) && !purchase.flashItem && (
          <VoucherSection
            voucher={voucher}
            isPickup={isPickup(invoiceType)}
            onVerifyPhone={verification.start}
          />
        )}
        {voucher.failure && <LoadFailure {...voucher.failure} />}
        {screen.totalFailure && <LoadFailure {...screen.totalFailure} />}
        {invoice.lacksInsurance && <LoadFailure message={INSURANCE_UNKNOWN} onRetry={invoice.load} />}
        <OrderTotalView
          shippingMethod={method}
          cart={purchase.lines}
          totalPrice={screen.isTotalOpen ? undefined : purchase.total}
          shippingCost={delivery.cost}
          insurance={insurance}
          discount={voucher.discount}
          hasFailed={Boolean(screen.totalFailure || delivery.codFailure)}
        />
        {partner?.is_kordavi && <PartnerRow logo={partner.logo} />}
        {!addresses.isLoading && !screen.isCheckingToken && (
          <BottomSectionsCheckout
            isQrSSD={isQrSSD}
            disabled={screen.isPayDisabled}
            onpressBayar={screen.pay}
          />
        )}
      </ScrollArea>

      <VerifyBottomSheet {...verification.sheet} />
      {addresses.isPickerOpen && (
        <ChooseAddressBottomSheet {...addresses.picker}>
          <AddressOptionsBottomSheet {...addresses.sheets.optionsSheet} />
          <DeleteAddressBottomSheet {...addresses.sheets.deleteSheet} />
        </ChooseAddressBottomSheet>
      )}
      <LoadingModal visible={screen.isOrdering} />
      <MessageDialog ref={screen.dialog} isForEveryScreen />
      <AlertMessage ref={screen.toast} />
    </Container>
  );
}

function PartnerRow({ logo }: { logo: string | null }) {
  return (
    <CheckoutSection>
      <View style={sectionStyles.spread}>
        <AppText font="base12Regular">Diproses oleh</AppText>
        <Picture source={logo} width={150} height={20} contentPosition="right" />
      </View>
    </CheckoutSection>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.gray10 },
});
