/*
 * Draws the lower part of the map screen: a button that goes to the device's position and a panel
 * with the address under the pin and the save button. The address alone decides the look: a
 * skeleton and a loading button during the look-up, then the text found or a message. Presses go
 * straight to the caller, which also judges whether the address can be saved.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { translate } from '@/i18n/translator';
import type { GeocodedAddress } from '@/platform/places';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  /** Undefined while it is being looked up; null when none was found. */
  address: GeocodedAddress | null | undefined;
  onLocate: () => void;
  /**
   * Can also be called when no address was found, since the button loads only while `address` is
   * undefined. The caller must be ready for null.
   */
  onSave: () => void;
}

/**
 * Stands in the address's place and tells the customer to try another address or move the map by
 * hand.
 */
const NOT_FOUND =
  'Lokasi tidak dapat ditemukan. Silakan coba alamat lain atau menggeser lokasi secara manual';

/**
 * Undefined and null must stay apart here. Passing undefined for a failed look-up would leave the
 * skeleton and the loading button up for good, while null ends both and shows `NOT_FOUND`.
 */
export function PinPanel({ address, onLocate, onSave }: Props) {
  // Comes after `panel` in the style list, so that the bottom padding it gives takes precedence
  // over the panel's own.
  const bottomPadding = useBottomPadding(theme.space.xl);
  return (
    <View style={styles.place}>
      <TouchableImageView
        accessibilityLabel="Lokasi saya"
        source={Images.myLocation}
        hitSlop={theme.space.xs}
        onPress={onLocate}
        style={styles.locate}
      />
      <View style={[styles.panel, bottomPadding]}>
        <View style={styles.card}>
          <AppText font="base14PoppinsSemiBold">Alamat Kamu</AppText>
          {address === undefined ? (
            <ShimmerPlaceholder style={styles.bars}>
              <ShimmerView width="100%" height={15} />
              <ShimmerView width="50%" height={15} />
            </ShimmerPlaceholder>
          ) : (
            <AppText testID="txtPinAddress" font="base12Regular" color={Colors.black500} lineHeight={18}>
              {address?.formattedAddress ?? NOT_FOUND}
            </AppText>
          )}
        </View>
        <SkyButton loading={address === undefined} onPress={onSave} style={styles.save}>
          {translate('save')}
        </SkyButton>
      </View>
    </View>
  );
}

/**
 * `box-none` lets touches on the empty strip beside the locate button through to the map, while
 * the button and panel still take theirs. The card's `minHeight` of 63 limits how much the panel
 * jumps when the skeleton gives way to a short text.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  locate: {
    width: 36,
    height: 36,
    alignSelf: 'flex-end',
    margin: theme.space.large,
    borderWidth: 1,
    borderRadius: theme.radius.xl,
    borderColor: Colors.black50,
    backgroundColor: Colors.white,
  },
  panel: {
    gap: theme.space.large,
    padding: theme.space.xl,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  card: { minHeight: 63, gap: theme.space.xs },
  bars: { gap: theme.space.xs },
  save: { height: 46 },
});
