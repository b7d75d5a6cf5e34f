/*
 * Shows the pinned map point of an address in a box with a faded map behind it, and a button that
 * calls `onPress`. A missing `pin` switches the icon, the text, its colour and the button label
 * together to their empty state. The section keeps no state of its own, and the warning row below
 * the box depends on `isMismatched` alone.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import type { PinPointResult } from '@/navigation/params/address';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  /**
   * Left out while no point is chosen. A pin with an empty address still counts as chosen, since
   * `??` replaces only null and undefined.
   */
  pin?: PinPointResult;
  isMismatched: boolean;
  onPress: () => void;
}

export function PinSection({ pin, isMismatched, onPress }: Props) {
  return (
    <View style={styles.section}>
      <AppText font="base14PoppinsSemiBold" role="heading">
        Pinpoint Alamat
      </AppText>
      <View style={[styles.row, styles.box]}>
        <Picture source={Images.mapsLocation} fit="cover" style={styles.map} />
        <Picture source={pin ? Images.locationActive : Images.locationInactive} size={20} />
        <AppText font="base12Regular" color={pin ? Colors.black700 : Colors.black500} style={styles.fill}>
          {pin?.address ?? translate('address.pin_point_empty_desc')}
        </AppText>
        <SkyButtonLight onPress={onPress} style={styles.button} styleText={Fonts.style.base12PoppinsMedium}>
          {translate(pin ? 'change' : 'adjust')}
        </SkyButtonLight>
      </View>
      {isMismatched && (
        <View style={styles.row}>
          <Picture source={Images.informationOrange} size={16} />
          <AppText role="alert" font="base12Regular" color={Colors.orange500} style={styles.fill}>
            {translate('address.pin_point_postal_not_same')}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The map is taken out of the layout and comes first in the box, so the icon, text and button are
 * drawn over it. `overflow: 'hidden'` cuts its corners to the box's radius.
 */
const styles = StyleSheet.create({
  section: { gap: theme.space.small, marginBottom: theme.space.large },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
  box: {
    minHeight: 68,
    overflow: 'hidden',
    padding: theme.space.medium,
    borderWidth: 1,
    borderRadius: theme.radius.xl,
    borderColor: Colors.black50,
  },
  map: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.25 },
  fill: { flex: 1 },
  button: { height: 30, minWidth: 60, backgroundColor: Colors.white },
});
