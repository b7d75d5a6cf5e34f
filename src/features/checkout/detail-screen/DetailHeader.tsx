/*
 * Names the store and the way of checkout, tells whether the chosen option has enough stock, and
 * offers the store's other options as tabs. A press on a tab only reports its index; the parent
 * then sends back a new `option` and `optionIndex`. Those two must describe the same option,
 * because the status is read from the first and the marked tab from the second. The sheet that
 * explains pre-order is the one thing opened and closed here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorStyle, InfoView } from '@/components/feedback/InfoView';
import { StackView } from '@/components/layout/StackView';
import { RadioButtonBlue } from '@/components/selection/RadioButton';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import type { CheckoutTypeOptionType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { Store, StoreOption } from '@/navigation/params/checkout';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { ChoiceCard } from '../ChoiceCard';
import { OptionStatus } from '../OptionStatus';
import { WAYS } from './checkoutParams';

interface Props {
  /**
   * Picks the label in the chip, and decides with the tab's type whether the info icon is offered.
   */
  way: CheckoutTypeOptionType;
  store: Store;
  option: StoreOption;
  /**
   * A position in `store.options` in the order given here, so the parent must count in the same
   * list.
   */
  optionIndex: number;
  onSelectOption: (index: number) => void;
}

/**
 * Read by `styles` while the module loads, so it has to come first.
 */
const { colors, space } = theme;

/**
 * The order matters: a disabled option gives its own reason even if some of its SKUs are disabled
 * as well. An enabled option with 2 disabled SKUs shows `warningText`, and one with 0 falls
 * through to the text for enough stock. An empty `disabledText` becomes a dash, while a missing
 * `warningText` becomes an empty status.
 */
function statusOf({ isEnabled, disabledText, totalDisabledSku, warningText }: StoreOption) {
  if (!isEnabled) return { isEnough: false, status: disabledText || '-' };
  if (totalDisabledSku) return { isEnough: false, status: warningText ?? '' };
  return { isEnough: true, status: translate('checkout_detail.all_stock_enough') };
}

/**
 * Tabs appear from two options up, as a single one leaves nothing to choose. The warning is tested
 * with a ternary because `&&` would hand an empty string to the `View`, and React Native takes
 * text only inside a text component. The info icon goes to a pre-order tab under `ONLINE` and to
 * no other.
 */
export function DetailHeader({ way, store, option, optionIndex, onSelectOption }: Props) {
  // The sheet is mounted only while this is true, so `onClose` has to set it back for the sheet to
  // go away.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  return (
    <View testID="viewHeader" style={styles.header}>
      <StackView spacing={space.xxxs}>
        <StackView testID="viewTitle" direction="row" align="center">
          <AppText testID="txtMetodeBelanja" font="base16PoppinsSemiBold" style={styles.shrinking}>
            {store.name || '-'}
          </AppText>
          <View style={styles.chip}>
            <AppText testID="txtShippingMethodType" font="base10SemiBold" color={colors.font.info}>
              {WAYS[way].label}
            </AppText>
          </View>
        </StackView>
        <OptionStatus
          {...statusOf(option)}
          type={option.type}
          typeTestID="txtTersedia"
          statusTestID="txtStockEnoughtOrnot"
        />
      </StackView>
      {store.warning ? (
        <InfoView
          testID="infoViewHeader"
          colorStyle={ColorStyle.YELLOW}
          image={Images.warning}
          disableFlex
          data={[{ message: store.warning }]}
        />
      ) : null}
      {store.options.length > 1 && (
        <StackView direction="row" role="radiogroup">
          {store.options.map((tab, index) => (
            <OptionTab
              key={`${tab.type} ${tab.id}`}
              option={tab}
              index={index}
              selected={index === optionIndex}
              onPress={() => onSelectOption(index)}
              onPressInfo={
                way === 'ONLINE' && tab.type === 'PRE_ORDER' ? () => setIsInfoOpen(true) : undefined
              }
            />
          ))}
        </StackView>
      )}
      {isInfoOpen && (
        <BottomSheet
          title={translate('checkout_detail.preorder_info_title')}
          onClose={() => setIsInfoOpen(false)}
        >
          <AppText color={colors.font.tertiary} style={styles.info}>
            {translate('checkout_detail.preorder_info_subtitle')}
          </AppText>
        </BottomSheet>
      )}
    </View>
  );
}

interface TabProps {
  option: StoreOption;
  /**
   * Serves the test IDs alone; the press handler already knows its index.
   */
  index: number;
  /**
   * Drives both the card and the radio button, so that they cannot disagree.
   */
  selected: boolean;
  onPress: () => void;
  /**
   * Its presence is what makes the icon appear, so leave it undefined where there is nothing to
   * explain.
   */
  onPressInfo?: () => void;
}

/**
 * One choice of the radio group. The icon inside the card has a handler of its own, which opens
 * the explanation and does not select the option. Its touch area is widened by `hitSlop`, since
 * the picture itself is just 14 wide.
 */
function OptionTab({ option, index, selected, onPress, onPressInfo }: TabProps) {
  return (
    <ChoiceCard
      testID={`btnHeaderSelection${index}`}
      pointerTestID={`txtheaderSelectionActiveIndicator${index}`}
      selected={selected}
      onPress={onPress}
      style={styles.tab}
    >
      <RadioButtonBlue isActived={selected} inactiveColor={colors.border.secondary} />
      <View style={styles.shrinking}>
        <AppText testID="txtheaderSelectionTitle" font="base12PoppinsMedium">
          {option.text}
        </AppText>
        <StackView direction="row" spacing={space.xxs} align="center">
          <AppText testID="txtheaderSelectionCount" font="base11Regular" color={colors.font.tertiary}>
            {translate('checkout_detail.option_subtitle', { value: option.totalEnabledSku })}
          </AppText>
          {onPressInfo && (
            <TouchableImageView
              accessibilityLabel={translate('checkout_detail.preorder_info_title')}
              source={Images.infoOutline}
              size={14}
              tint={colors.font.tertiary}
              hitSlop={space.small}
              onPress={onPressInfo}
            />
          )}
        </StackView>
      </View>
    </ChoiceCard>
  );
}

/**
 * `shrinking` is used twice, for the store name beside its chip and for the texts beside the radio
 * button. React Native does not shrink views by default, so without it a long text would push its
 * neighbour or itself over the edge.
 */
const styles = StyleSheet.create({
  header: {
    gap: space.medium,
    padding: space.large,
    paddingTop: space.medium,
    backgroundColor: colors.white,
  },
  shrinking: { flexShrink: 1 },
  chip: {
    paddingHorizontal: space.small,
    paddingVertical: space.xxxs,
    borderRadius: theme.radius.medium,
    backgroundColor: colors.background.info,
  },
  tab: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  info: { marginHorizontal: space.large, marginBottom: space.large },
});
