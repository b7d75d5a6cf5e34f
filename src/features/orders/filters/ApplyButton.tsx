import { SkyButton, type SkyButtonProps } from '@/components/buttons/SkyButton';
import { StatusInvoiceFilterModalStyles as styles } from './StatusInvoiceFilterModalStyles';

/** A filter sheet's footer. */
export function ApplyButton(props: Pick<SkyButtonProps, 'disabled' | 'testID' | 'onPress'>) {
  return (
    <SkyButton {...props} style={styles.footerListButton} styleText={styles.footerListButtonText}>
      Terapkan
    </SkyButton>
  );
}
