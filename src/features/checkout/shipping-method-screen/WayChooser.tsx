/*
 * Shows the ways to process an order as a row of cards, one of them selected. The choice itself
 * lives with the caller: a tap only reports the way's type, and the new chosenType comes back as a
 * prop. A way that is not enabled is veiled, and a tap on it reports the reason if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import type { CheckoutTypeOptionType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { ChoiceCard } from '../ChoiceCard';
import { rowStyles } from './rowStyles';
import type { ShippingWay } from './shippingWays';

interface Handlers {
  onPress: (type: CheckoutTypeOptionType) => void;
  /**
   * Gets the disabledText of the way that was tapped.
   */
  onDisablePress: (reason: string) => void;
}

interface Props extends Handlers {
  ways: readonly ShippingWay[];
  chosenType: CheckoutTypeOptionType;
}

/**
 * A way without a type is left out, as it could be neither keyed nor chosen.
 */
export function WayChooser({ ways, chosenType, ...handlers }: Props) {
  return (
    <StackView style={rowStyles.chooser}>
      <AppText testID="txtShippingTitle" font="base14PoppinsSemiBold">
        {translate('shipping_method.how_to_process')}
      </AppText>
      <StackView direction="row" role="radiogroup">
        {ways.map(
          (way) =>
            way.type && (
              <ShippingMethodTypeView
                key={way.type}
                {...handlers}
                type={way}
                branch={way.type}
                selected={way.type === chosenType}
              />
            ),
        )}
      </StackView>
    </StackView>
  );
}

interface CardProps extends Handlers {
  type: ShippingWay;
  /**
   * The same value as type.type, but known to be set. The check in WayChooser narrows only the
   * property, not the whole way, so it is passed on separately.
   */
  branch: CheckoutTypeOptionType;
  selected: boolean;
}

/**
 * Joins the schema's names to those of the texts and pictures: PICKUP gives Images.pickup,
 * shipping_method.type.pickup and shipping_method.type.pickupInfo. A further type needs an entry
 * here and all three of those.
 */
const KEYS = { ONLINE: 'online', PICKUP: 'pickup', COD: 'cod' } as const;

/**
 * The card is dead only when it is disabled and has no reason to give. With a disabledText it
 * stays tappable, so that the tap can explain.
 */
function ShippingMethodTypeView({ type, branch, selected, onPress, onDisablePress }: CardProps) {
  const { isEnabled, disabledText } = type;
  const key = KEYS[branch];
  const title = translate(`shipping_method.type.${key}`);
  return (
    <ChoiceCard
      testID={`btnShippingType${title}`}
      selected={selected}
      disabled={!isEnabled && !disabledText}
      onPress={() => (isEnabled ? onPress(branch) : onDisablePress(disabledText ?? ''))}
      style={styles.card}
    >
      <StackView direction="row" spacing={theme.space.xs} align="center" style={styles.title}>
        <Picture testID="imgIcon" source={Images[key]} size={20} />
        <AppText testID="txtTitle" font="base14PoppinsMedium">
          {title}
        </AppText>
      </StackView>
      <AppText testID="txtDesc" font="base10Regular" color={theme.colors.font.tertiary}>
        {translate(`shipping_method.type.${key}Info`)}
      </AppText>
      {!isEnabled && <View testID="viewDisableOverlay" style={[StyleSheet.absoluteFill, styles.veil]} />}
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: theme.space.xxs },
  title: { flexWrap: 'wrap' },
  veil: { borderRadius: theme.radius.xl, backgroundColor: Colors.white, opacity: 0.5 },
});
