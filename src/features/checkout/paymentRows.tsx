/*
 * Draws the rows of a payment summary: a labelled cost, the share paid by one means, and the
 * dealer who handles the order. The two amount rows have the same layout and both format their
 * amount with formatRupiah. None of them keeps state, so what they show follows from their props
 * alone.
 */
import { StyleSheet, View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Label, sectionStyles } from '@/features/orders/views/Section';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { PaymentShare } from './PaymentShare';

/**
 * Keyed by the means of a PaymentShare. ShareRow looks icon and title up without a fallback, so a
 * new means needs an entry here.
 */
const MEANS = {
  Deposit: { icon: Images.wallet, title: 'Deposit' },
  Bank: { icon: Images.bank, title: 'Bank Transfer' },
};

interface CostRowProps {
  label: string;
  /**
   * May be missing. It goes to formatRupiah as it is.
   */
  amount: number | null | undefined;
  /** "Left" and "Right" are added to it for the two texts' test ids. */
  textID: string;
  testID?: string;
}

export function CostRow({ label, amount, textID, testID }: CostRowProps) {
  return (
    <View testID={testID} style={sectionStyles.spread}>
      <Label testID={`${textID}Left`} text={label} />
      <AppText testID={`${textID}Right`} font="base12SemiBold">
        {formatRupiah(amount)}
      </AppText>
    </View>
  );
}

/**
 * The test ids are built from means: Bank gives viewBankLeft, txtBankLeftValue and txtBankRight.
 */
export function ShareRow({ means, amount, testID }: PaymentShare & { testID: string }) {
  return (
    <View testID={testID} style={sectionStyles.spread}>
      <View testID={`view${means}Left`} style={sectionStyles.inline}>
        <Picture source={MEANS[means].icon} size={15} />
        <Label testID={`txt${means}LeftValue`} text={MEANS[means].title} />
      </View>
      <AppText testID={`txt${means}Right`} font="base12SemiBold">
        {formatRupiah(amount)}
      </AppText>
    </View>
  );
}

/** Names the partner dealer who processes the order. */
export function ProcessedBy({ logo, testID }: { logo?: PictureSource | null; testID: string }) {
  // The logo gets a fixed box of 100 by 13, whatever the picture's own size.
  return (
    <View testID={testID} style={styles.dealer}>
      <Dash />
      <View style={sectionStyles.centred}>
        <Label text={translate('history.processed_by')} />
        <Picture source={logo} width={100} height={13} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ dealer: { gap: theme.space.medium } });
