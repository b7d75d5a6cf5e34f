/*
 * Draws one address with a map pin as a card: a header, the address text, a line that tells
 * whether a pin is set, and the edit and more buttons. `isDropShip` picks the header with shipper
 * and receiver; otherwise the receiver's header with its badge is used. The component holds no
 * state and hands the given address back to the handler of whatever was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { addressText } from '@/features/address/addressText';
import { translate } from '@/i18n/translator';
import type { MemberAddress, PinPointDropshipAddress } from '@/navigation/params/address';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { CardFrame } from './CardFrame';
import { DropshipHeader, ReceiverHeader } from './cardHeaders';

/**
 * `Address` ties the handlers to the type of `address`, so a caller that passes a dropship address
 * gets the same type back without a cast.
 */
interface Props<Address> {
  address: Address;
  selected?: boolean;
  /**
   * Affects the press on the card itself; the edit and more buttons keep working.
   */
  disablePress?: boolean;
  /** Leaves out the margin below the card. */
  hideBorderBottom?: boolean;
  /**
   * Lets the parent decide the width. Otherwise the card is as wide as the screen less one `xl`
   * margin on either side, which suits a row that scrolls sideways as well as a list.
   */
  autoWidth?: boolean;
  /**
   * Chooses the header and nothing else; the badge is not drawn with it, even for a primary
   * address.
   */
  isDropShip?: boolean;
  hideEdit?: boolean;
  /**
   * The more button is also left out for a primary address, whatever this says.
   */
  hideMore?: boolean;
  onPressItem?: (address: Address) => void;
  onEdit?: (address: Address) => void;
  onMore?: (address: Address) => void;
}

/**
 * The flags are gathered in `look`, apart from the address and its handlers. A handler that is not
 * given leaves its button in place, and a press on it does nothing; hiding a button takes its own
 * flag.
 */
export function SettingAddressItemView<Address extends MemberAddress | PinPointDropshipAddress>({
  address,
  onPressItem,
  onEdit,
  onMore,
  ...look
}: Props<Address>) {
  // The two address types differ here, so `in` checks for the field before reading it. An address
  // without it counts as not primary and keeps its more button.
  const isPrimary = 'isPrimary' in address && address.isPrimary;
  // The region is turned round by `addressText`: "DKI Jakarta, Jakarta Selatan, Tebet" with 12810
  // ends the text as "Tebet, Jakarta Selatan, DKI Jakarta - 12810". The pin counts as set when
  // `mapAddress` is not empty; coordinates are not looked at.
  return (
    <CardFrame
      testID="viewAddressItem"
      onPress={look.disablePress ? undefined : () => onPressItem?.(address)}
      style={[
        styles.card,
        look.selected && styles.selected,
        !look.hideBorderBottom && styles.spaced,
        !look.autoWidth && styles.screenWide,
      ]}
    >
      {look.isDropShip ? (
        <DropshipHeader address={address} />
      ) : (
        <ReceiverHeader address={address} isPrimary={isPrimary} />
      )}
      <View style={styles.body}>
        <AppText font="base12Regular" color={Colors.black400} lineHeight={18}>
          {addressText([address.address], address.region, address.postalCode)}
        </AppText>
        <View style={styles.row}>
          <PinStatus isPinned={Boolean(address.mapAddress)} />
          {!look.hideEdit && (
            <TouchableOsResponsive
              role="button"
              hitSlop={BUTTON_SLOP}
              onPress={() => onEdit?.(address)}
              style={[styles.button, styles.edit]}
            >
              <AppText font="base12PoppinsMedium" color={Colors.blue500}>
                {translate('change')}
              </AppText>
            </TouchableOsResponsive>
          )}
          {!look.hideMore && !isPrimary && (
            <TouchableOsResponsive
              accessibilityLabel={translate('address.another_option')}
              hitSlop={BUTTON_SLOP}
              onPress={() => onMore?.(address)}
              style={styles.button}
            >
              <Icon name="more-vert" size={18} color={Colors.blue500} />
            </TouchableOsResponsive>
          )}
        </View>
      </View>
    </CardFrame>
  );
}

/**
 * Takes the free width of the row, which keeps the buttons at the right edge. The words differ as
 * well as the colour and icon, so the state does not rest on colour alone.
 */
function PinStatus({ isPinned }: { isPinned: boolean }) {
  return (
    <View style={[styles.row, styles.fill]}>
      <Picture source={isPinned ? Images.locationOn : Images.locationOff} size={16} />
      <AppText font="base12Regular" color={isPinned ? Colors.blue500 : Colors.black400}>
        {translate(isPinned ? 'address.have_pin_point' : 'address.not_have_pin_point')}
      </AppText>
    </View>
  );
}

/**
 * The buttons are 24 high, so 10 above and below make a touch area of 24 + 10 + 10 = 44. Sideways
 * it adds just 3, because the two buttons stand close together.
 */
const BUTTON_SLOP = { top: 10, bottom: 10, left: 3, right: 3 };

/**
 * `selected` must follow `card` in the style list, as both set `borderColor` and the later one
 * wins. `overflow: 'hidden'` clips the header's grey band to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.black40v2,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.blue500 },
  spaced: { marginBottom: theme.space.medium },
  screenWide: { width: Metrics.screenWidth - 2 * theme.space.xl },
  body: { gap: theme.space.medium, padding: theme.space.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  fill: { flex: 1 },
  button: {
    height: 24,
    minWidth: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.blue500,
  },
  edit: { paddingHorizontal: theme.space.large },
});
