/*
 * Explains why no position could be read and offers a button to the settings. It is mounted only
 * while it should be seen, so it holds no visibility of its own.
 */
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';

interface Props {
  /** The sheet stays open behind the settings, until the customer returns with the permission. */
  onPressActivate(): void;
  /**
   * Only dismisses the sheet. The customer can still choose a group by hand, and the next return
   * to the app checks the permission again.
   */
  onClose(): void;
}

export function UndetectableLocationSheet({ onPressActivate, onClose }: Props) {
  // JSX drops the line break after the `Span`, so the explicit space keeps the two sentences
  // apart.
  return (
    <BottomSheet
      title={translate('choose_branch.location_undetectable')}
      withButtonBottom
      buttonTextBottom={translate('choose_branch.activeLocation_button')}
      onPressButtonBottom={onPressActivate}
      onClose={onClose}
    >
      <AppText font="base13Regular" lineHeight={21} style={styles.text}>
        Untuk dapat mendeteksi lokasi, mohon pastikan <Span face="OpenSansSemiBold">GPS Anda aktif.</Span>{' '}
        Jika lokasi masih belum terdeteksi, silakan aktifkan layanan lokasi Anda.
      </AppText>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ text: { paddingHorizontal: theme.space.large } });
