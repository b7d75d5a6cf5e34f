/*
 * Shows a bottom sheet with four fixed Indonesian notes on why deposit is locked and when it comes
 * back. It keeps no open state: it is on show as long as it is mounted, and `onClose` asks the
 * parent to remove it.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { Bullet } from './Bullet';

/**
 * Spread into each Bullet so that all four notes share one size. The lineHeight also moves the
 * dot, which Bullet centres by it.
 */
const TEXT = { font: 'base14Regular', lineHeight: 21 } as const;

/**
 * Spaces next to the bold part must stand inside a string or on the same source line, since JSX
 * drops whitespace around line breaks.
 */
const bold = (text: string) => <Span face="OpenSansBold">{text}</Span>;

export function DepositLockInfoBottomSheet({ onClose }: { onClose: () => void }) {
  return (
    <BottomSheet title={translate('deposit.info_lock')} onClose={onClose}>
      <View style={styles.lines}>
        <Bullet testID="informationOne" {...TEXT}>
          Informasi ini merupakan {bold('saldo deposit yang sedang digunakan untuk pembayaran transaksi.')}
        </Bullet>
        <Bullet testID="infromationTwo" {...TEXT}>
          Apabila transaksi menggunakan deposit, maka{bold(' semua saldo deposit akan dikunci.')}
        </Bullet>
        <Bullet testID="informationThree" {...TEXT}>
          {bold('Sisa dari deposit yang dikunci')} akan dikembalikan setelah proses transaksi selesai.
        </Bullet>
        <Bullet testID="informationFour" {...TEXT}>
          {bold('Deposit')} dapat digunakan kembali {bold(' setelah proses transaksi selesai.')}
        </Bullet>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  lines: { gap: theme.space.small, padding: theme.space.large, paddingTop: 0 },
});
