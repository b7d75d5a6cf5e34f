/*
 * Draws one three-line address as a card: an optional radio button, the receiver with badge and
 * actions, the telephone, the address text and a button that makes it the main address. It keeps
 * no state; what shows follows from the flags and `data`, and a press hands `data`, or for
 * deletion its id, to the caller's handler. `CardFrame` decides whether the card as a whole can be
 * pressed, the title row gets the same props as the card, and `isWaiting` takes effect on the edit
 * and main-address buttons but not on deletion.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { Picture } from '@/components/media/Picture';
import { RadioButton } from '@/components/selection/RadioButton';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { legacyAddressText } from '@/features/address/addressText';
import { translate } from '@/i18n/translator';
import type { LegacyMemberAddress } from '@/navigation/params/address';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CardFrame } from './CardFrame';

interface Props {
  data: LegacyMemberAddress;
  /**
   * Draws a rounded border with outer margins, blue for the primary address. Without it the
   * primary address has no mark of its own except the badge.
   */
  showBorder?: boolean;
  /** Counts only without `showBorder`. */
  hidePadding?: boolean;
  /**
   * Permits the badge, which still needs `data.isPrimary`, so a whole list can be given the same
   * value.
   */
  showMainbagde?: boolean;
  /**
   * Shows the button whether or not `onPressEdit` is given; without that handler a press does
   * nothing.
   */
  showEditButton?: boolean;
  /**
   * Deletion needs just the id, so this button stays lit and pressable while `isWaiting` is set.
   */
  showDeleteButton?: boolean;
  /**
   * Greys the buttons that send the address back to the shop. They lose their handlers too: a press is delivered late,
   * when the wait may be over and `data` outdated.
   */
  isWaiting?: boolean;
  showRadioButton?: boolean;
  /**
   * Read only with `showRadioButton`; undefined is announced as not checked.
   */
  radioButtonActive?: boolean;
  onPressEdit?: (address: LegacyMemberAddress) => void;
  onPressDelete?: (id: LegacyMemberAddress['id']) => void;
  /**
   * Has no flag of its own: giving the handler is what shows the button, and a primary address
   * goes without it.
   */
  onPressSetMain?: (address: LegacyMemberAddress) => void;
  /**
   * Giving it makes the whole card touchable; without it the card is a plain view.
   */
  onPressContainer?: (address: LegacyMemberAddress) => void;
}

/**
 * `memo` compares props shallowly, so a changed address must come as a new object to be drawn, and
 * handlers made anew on each render of the parent undo the saving.
 */
export const ItemSettingAddress = memo(function ItemSettingAddress(props: Props) {
  const { data, showBorder, hidePadding, onPressSetMain, onPressContainer } = props;
  // Three outcomes: a border, with the blue colour after it in the list so that it wins; the
  // padded white style; or `false`, which React Native skips. With `hidePadding` the white
  // background goes too, since it belongs to the same style.
  const frame = showBorder
    ? [styles.framed, data.isPrimary && styles.primary]
    : !hidePadding && styles.frameless;

  // The radio is wrapped in a view that carries role, state and the receiver's name, so a screen
  // reader can tell which address it stands for. It has no handler of its own: choosing goes
  // through the press on the card.
  return (
    <CardFrame
      testID="viewOnlineAddress"
      onPress={onPressContainer && (() => onPressContainer(data))}
      style={[styles.card, frame]}
    >
      {props.showRadioButton && (
        <View
          accessible
          role="radio"
          aria-checked={Boolean(props.radioButtonActive)}
          aria-label={data.receiver}
        >
          <RadioButton isActived={props.radioButtonActive} color={Colors.blue500} marginTop={1} />
        </View>
      )}
      <View style={styles.fill}>
        <TitleRow {...props} />
        <AppText testID="txtTelephone" font="base12Regular" color={Colors.black}>
          {data.telephone}
        </AppText>
        <AppText
          testID="txtAddress"
          font="base12Regular"
          color={Colors.gray75}
          lineHeight={18}
          style={styles.below}
        >
          {legacyAddressText(data)}
        </AppText>
        {onPressSetMain && !data.isPrimary && (
          <SkyButtonLight
            onPress={props.isWaiting ? undefined : () => onPressSetMain(data)}
            style={[styles.below, styles.setMain, props.isWaiting && styles.waiting]}
            styleText={Fonts.style.base12PoppinsMedium}
          >
            {translate('address.main_address')}
          </SkyButtonLight>
        )}
      </View>
    </CardFrame>
  );
});

/**
 * The left part takes the spare width and pushes the actions to the right edge. Within it the name
 * may shrink to one cut line, which leaves room for the badge. While waiting, the edit action gets
 * `undefined` as handler, and the wrapping view does the greying because `Action` takes no style.
 */
function TitleRow({ data, onPressEdit, onPressDelete, ...props }: Props) {
  return (
    <View style={styles.titleRow}>
      <View style={[styles.fill, styles.inline]}>
        <AppText
          testID="txtReceiverName"
          font="base14SemiBold"
          color={Colors.black}
          numberOfLines={1}
          style={styles.name}
        >
          {data.receiver}
        </AppText>
        {props.showMainbagde && data.isPrimary && (
          <View testID="viewBadgePrimary" style={styles.badge}>
            <AppText font="base10SemiBold" color={Colors.blue500}>
              Utama
            </AppText>
          </View>
        )}
      </View>
      {props.showEditButton && (
        <View style={props.isWaiting && styles.waiting}>
          <Action label="Ubah" withPencil onPress={props.isWaiting ? undefined : () => onPressEdit?.(data)} />
        </View>
      )}
      {props.showDeleteButton && <Action label="Hapus" onPress={() => onPressDelete?.(data.id)} />}
    </View>
  );
}

function Action({ label, withPencil, onPress }: { label: string; withPencil?: boolean; onPress?(): void }) {
  return (
    <TouchableOsResponsive role="button" hitSlop={ACTION_SLOP} onPress={onPress} style={styles.inline}>
      {withPencil && <Picture source={Images.editSkylight} size={18} />}
      <AppText font="base12PoppinsMedium" color={Colors.blue500}>
        {label}
      </AppText>
    </TouchableOsResponsive>
  );
}

/**
 * Widens the touch area of the small labels. The 5 on each side fits the row's gap of 10: between
 * two neighbouring actions 5 + 5 = 10, so their areas meet without overlapping. A larger side
 * value or a smaller gap would make them compete for a press.
 */
const ACTION_SLOP = { top: 12, bottom: 12, left: 5, right: 5 };

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: theme.space.medium },
  framed: {
    marginTop: 10,
    marginHorizontal: theme.space.xl,
    padding: 14,
    borderWidth: 1,
    borderRadius: theme.radius.xl,
    borderColor: Colors.black20,
    backgroundColor: Colors.white,
  },
  primary: { borderColor: Colors.blue500 },
  frameless: { paddingTop: 7, paddingBottom: 14, paddingHorizontal: 14, backgroundColor: Colors.white },
  fill: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: theme.space.xxxs },
  inline: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  name: { flexShrink: 1 },
  badge: {
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: theme.space.xs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.blue50v2,
  },
  below: { marginTop: 10 },
  setMain: { height: 34 },
  waiting: { opacity: 0.4 },
});
