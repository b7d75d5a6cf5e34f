import { SkyButton, type SkyButtonProps } from '@/components/buttons/SkyButton';
import { useOnceDrawn } from '@/components/hooks/useOnceDrawn';
import { device } from '@/platform/device';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { StatusInvoiceFilterModalStyles as styles } from './StatusInvoiceFilterModalStyles';

/** A filter sheet's footer. */
export function ApplyButton(props: Pick<SkyButtonProps, 'disabled' | 'testID' | 'onPress'>) {
  const { navBarPaddingBottom } = useBarMetrics();
  // The option tapped just before may need dates that are yet to be chosen.
  const apply = useOnceDrawn(() => {
    if (!props.disabled) props.onPress?.();
  });
  // The sheet itself leaves room under its footer, except on an iPhone without a home indicator.
  const marginBottom = device.os === 'ios' && navBarPaddingBottom === 0 ? theme.space.large : 0;
  return (
    <SkyButton
      {...props}
      onPress={apply}
      style={[styles.footerListButton, { marginBottom }]}
      styleText={styles.footerListButtonText}
    >
      Terapkan
    </SkyButton>
  );
}
