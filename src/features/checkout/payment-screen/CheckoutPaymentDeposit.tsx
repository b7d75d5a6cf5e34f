/*
 * Offers payment from the deposit balance through a switch. The switch is controlled, so its value
 * lives with the caller and nothing is kept here. Until the member's PIN is active, the row is
 * covered and a prompt for the PIN appears below it. The placeholder shares the row's styles, so
 * the layout moves little when the real row replaces it.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Picture } from '@/components/media/Picture';
import { Switch } from '@/components/selection/Switch';
import { AppText } from '@/components/text/AppText';
import { DepositPinSetupView } from '@/features/deposit/pin-prompt/DepositPinSetupView';
import { MemberPinStatus } from '@/features/member/pin/MemberPinStatus';
import { Label, Section, sectionStyles } from '@/features/orders/views/Section';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * Indonesian for "your email". The prompt gets it when the address is absent or empty, which is
 * why || is used below and not ??.
 */
const UNKNOWN_EMAIL = 'email Anda';

interface Props {
  depositAmount: number;
  /** The name of the balance's branch. */
  typeSaldo: string;
  pinStatus: MemberPinStatus;
  email?: string;
  /**
   * Shown as given even while the switch is disabled; an inactive PIN does not turn it off here.
   */
  value: boolean;
  onChange: (isOn: boolean) => void;
  onPressSendCode: () => void;
}

/**
 * An empty typeSaldo is filtered out of the label, so the amount then stands without a leading
 * colon.
 */
export function CheckoutPaymentDeposit({ depositAmount, typeSaldo, pinStatus, email, ...props }: Props) {
  const title = translate('payment.use_deposit');
  // Every status but Active blocks the switch; NotFound differs only in what the prompt is told.
  // The cover comes last in the row, so it lies over the texts and the switch, while the prompt is
  // outside the row and stays pressable.
  const isUsable = pinStatus === MemberPinStatus.Active;
  return (
    <Section>
      <View testID="containerDeposit" style={styles.row}>
        <Picture source={Images.depositIcon} size={27} />
        <View style={styles.texts}>
          <AppText font="base14SemiBold">{title}</AppText>
          <Label
            testID="depositAmount"
            text={[typeSaldo, formatRupiah(depositAmount)].filter(Boolean).join(': ')}
          />
        </View>
        <Switch
          testID="depositSwitch"
          accessibilityLabel={title}
          value={props.value}
          disabled={!isUsable}
          onValueChange={props.onChange}
          style={styles.switch}
        />
        {!isUsable && <View testID="depositDisabled" style={[StyleSheet.absoluteFill, styles.cover]} />}
      </View>
      {!isUsable && (
        <DepositPinSetupView
          isSetup={pinStatus === MemberPinStatus.NotFound}
          email={email || UNKNOWN_EMAIL}
          onSendPress={props.onPressSendCode}
        />
      )}
    </Section>
  );
}

/**
 * It carries the same testID as the real row, so finding containerDeposit does not prove that the
 * balance has loaded. The radius of 12.5 is half of 25, which makes the first shape a circle.
 */
export function CheckoutPaymentDepositPlaceholder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <View testID="containerDeposit" style={styles.row}>
        <ShimmerView width={25} height={25} radius={12.5} />
        <View style={styles.texts}>
          <ShimmerView width={150} height={18} />
          <ShimmerView width={80} height={15} />
        </View>
        <ShimmerView width={60} height={25} />
      </View>
    </ShimmerPlaceholder>
  );
}

/**
 * The scale shrinks only how the switch is drawn; it still takes up its full size in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.medium },
  texts: { flex: 1, gap: theme.space.xxxs },
  switch: { transform: [{ scale: 0.9 }] },
  cover: { backgroundColor: Colors.white54 },
});
