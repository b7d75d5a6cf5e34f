/*
 * Provides the two tops that an address card can have: a grey band with the receiver and an
 * optional badge, or shipper and receiver one above the other with a line between. Both read names
 * and phones from the same small shape and draw them without any state or presses.
 */
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/**
 * Names just the fields that the headers read, so different address types fit without conversion.
 * The shipper's fields are optional because an ordinary address need not have them.
 */
interface Parties {
  receiver: string;
  telephone: string;
  shipperName?: string;
  shipperPhoneNumber?: string;
}

/**
 * The text column fills the row, so a long name is cut before it can push the badge out.
 */
export function ReceiverHeader({ address, isPrimary }: { address: Parties; isPrimary: boolean }) {
  return (
    <View style={styles.band}>
      <View style={styles.fill}>
        <AppText font="base13SemiBold" color={Colors.black900} numberOfLines={1}>
          {address.receiver}
        </AppText>
        <AppText font="base12Regular" color={Colors.black400}>
          {address.telephone}
        </AppText>
      </View>
      {isPrimary && (
        <View testID="viewBadgePrimary" style={styles.pill}>
          <AppText font="base10SemiBold" color={Colors.blue500}>
            Utama
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * Both parties go through `Party` and so look alike. An address without a shipper still gets the
 * upper block, with dashes in it.
 */
export function DropshipHeader({ address }: { address: Parties }) {
  return (
    <View style={styles.parties}>
      <Party
        label={translate('address.shipper')}
        name={address.shipperName}
        phone={address.shipperPhoneNumber}
      />
      <Line />
      <Party label={translate('address.receiver')} name={address.receiver} phone={address.telephone} />
    </View>
  );
}

/** The phone always shows in full; a long name is cut. */
function Party({ label, name, phone }: { label: string; name?: string; phone?: string }) {
  // A missing name becomes "-" and a missing phone "(-)". `??` replaces null and undefined but not
  // an empty string, which would show as nothing or as "()".
  return (
    <View>
      <AppText font="base12Regular" color={Colors.black400}>
        {label}
      </AppText>
      <View style={styles.party}>
        <AppText font="base13SemiBold" color={Colors.black900} numberOfLines={1} style={styles.name}>
          {name ?? '-'}
        </AppText>
        <AppText font="base12Regular" color={Colors.black400} style={styles.phone}>
          {`(${phone ?? '-'})`}
        </AppText>
      </View>
    </View>
  );
}

/**
 * `parties` has no bottom padding: the card's body below brings its own, and a second one would
 * double the gap. `name` may shrink and `phone` may not, which decides who gives way in a narrow
 * row.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    padding: theme.space.medium,
    backgroundColor: Colors.gray05,
  },
  fill: { flex: 1 },
  pill: {
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.blue500,
    backgroundColor: Colors.blue50v2,
  },
  parties: { gap: 10, paddingTop: theme.space.medium, paddingHorizontal: theme.space.medium },
  party: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
  name: { flexShrink: 1 },
  phone: { flexShrink: 0 },
});
