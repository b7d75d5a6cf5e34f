/*
 * Draws the courier section of the checkout: the origin, a box with the applied courier, an
 * insurance notice and the sheet for picking another courier. The list, the choice and the loading
 * state come in through props; the only state held here is whether the sheet is open. A press on
 * the box reports through `onOpen` and opens the sheet, the sheet hands its pick straight to
 * `onPressApply`, and the section changes once a new `selected` comes back down. Without an
 * address a greyed box that takes no press stands in, so the sheet cannot be opened from it.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ColorStyle, InfoView } from '@/components/feedback/InfoView';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { CheckoutSection, sectionStyles } from '../CheckoutSection';
import { CourierSheet } from './CourierSheet';
import { type Courier, daysText, rateText } from './couriers';
import { Origin } from './Origin';

interface Props extends Pick<ViewProps, 'onLayout'> {
  /**
   * Goes to the sheet as it comes: couriers with a `warningCode` are not filtered out here.
   */
  couriers?: readonly Courier[];
  selected?: Courier;
  loading: boolean;
  cityChoosen?: string;
  /** What the customer pays for it, if the parcel is insured. */
  insurance?: number;
  /**
   * Outranks `loading` and `insurance`: while it is true, neither the shimmer nor the insurance
   * notice is drawn.
   */
  isAddressEmpty: boolean;
  onOpen: () => void;
  onPressApply: (courier: Courier) => void;
}

export function ShippingMethodOnline({
  couriers,
  selected,
  loading,
  insurance,
  isAddressEmpty,
  ...props
}: Props) {
  // The sheet is mounted only while this is true, so React drops whatever state the sheet holds
  // when it closes.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const title = translate('checkout.select_shipment');

  function openSheet() {
    // The parent hears of the press before the sheet is mounted, so a list it asks for here can
    // arrive through the props of a sheet that is already open.
    props.onOpen();
    setIsSheetOpen(true);
  }

  // Only an undefined `insurance` hides the notice; an insurance of 0 is still announced.
  return (
    <CheckoutSection title={title} titleTestID="txtTitleSection" onLayout={props.onLayout}>
      <Origin store={props.cityChoosen} />
      {isAddressEmpty ? (
        <NoAddress />
      ) : (
        <CourierBox courier={selected} loading={loading} onPress={openSheet} />
      )}
      {!isAddressEmpty && insurance !== undefined && (
        <InfoView
          testID="infoViewAssurance"
          data={[
            {
              message: `Anda hanya dikenakan ${formatRupiah(insurance)} untuk asuransi`,
            },
          ]}
          colorStyle={ColorStyle.BLUE}
          showInfoIcon
          disableFlex
        />
      )}
      {isSheetOpen && (
        <CourierSheet
          couriers={couriers}
          applied={selected}
          loading={loading}
          onApply={props.onPressApply}
          onClose={() => setIsSheetOpen(false)}
        />
      )}
    </CheckoutSection>
  );
}

/**
 * Uses a plain View where `CourierBox` has a touchable, so there is no press handler to disable.
 */
function NoAddress() {
  return (
    <>
      <InfoView
        data={[{ message: 'Mohon isi dahulu data alamat' }]}
        colorStyle={ColorStyle.RED}
        showInfoIcon
        disableFlex
      />
      <View testID="viewEmpty" style={[sectionStyles.box, sectionStyles.spread, styles.inert]}>
        <AppText color={Colors.black300}>{translate('checkout.select_shipment')}</AppText>
        <Icon name="chevron-right" size={22} color={Colors.black300} />
      </View>
    </>
  );
}

function CourierBox({
  courier,
  loading,
  onPress,
}: {
  courier?: Courier;
  loading: boolean;
  onPress: () => void;
}) {
  // Tested before `courier`, so a courier chosen earlier gives way to the shimmer while fees load,
  // and the box cannot be pressed meanwhile.
  if (loading) {
    return (
      <ShimmerPlaceholder testID="viewLoading" style={sectionStyles.box}>
        <ShimmerView width={150} height={20} />
      </ShimmerPlaceholder>
    );
  }
  return (
    <TouchableOsResponsive
      testID={courier ? 'btnSelectAddress' : 'btnSelectAddressEmpty'}
      role="button"
      onPress={onPress}
      style={[sectionStyles.box, sectionStyles.row]}
    >
      {courier ? (
        <ChosenCourier courier={courier} />
      ) : (
        <AppText testID="txtSelectAddress" style={sectionStyles.fill}>
          {translate('checkout.select_shipment')}
        </AppText>
      )}
      <Icon name="chevron-right" size={22} color={Colors.orange500} />
    </TouchableOsResponsive>
  );
}

/**
 * The total is shown as the courier gives it and is not worked out from the weight. With `days` 2,
 * `weight` 3, `rate` 10000 and `totalFee` 35000, the left column reads 2 days and the right one
 * shows 35000 above 3 kilos at 10000.
 */
function ChosenCourier({ courier }: { courier: Courier }) {
  return (
    <>
      <Picture testID="imgTruck" source={Images.orangeTruck} size={24} />
      <View style={sectionStyles.priced}>
        <View>
          <AppText testID="txtDeliveryName" font="base13SemiBold">
            {courier.name}
          </AppText>
          <AppText testID="txtCountDay" font="base11Regular" color={Colors.black500}>
            {daysText(courier)}
          </AppText>
        </View>
        <View style={sectionStyles.amount}>
          <AppText testID="txtShippingFee" font="base13SemiBold" align="right">
            {formatRupiah(courier.totalFee)}
          </AppText>
          <AppText testID="txtTotalWeigth" font="base11Regular" color={Colors.black500} align="right">
            {rateText(courier)}
          </AppText>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  inert: { backgroundColor: Colors.black30 },
});
