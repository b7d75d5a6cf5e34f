import { StyleSheet } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { AppText } from '@/components/text/AppText';
import type { CheckoutStoreOptionType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';

interface Props {
  type?: CheckoutStoreOptionType;
  status: string;
  isEnough: boolean;
  typeTestID: string;
  statusTestID: string;
}

const { font } = theme.colors;

/** "Tersedia • Semua stok mencukupi", or what stands in the way. */
export function OptionStatus({ type, status, isEnough, typeTestID, statusTestID }: Props) {
  return (
    <StackView direction="row" spacing={theme.space.xs}>
      <AppText testID={typeTestID} font="base12Regular" color={font.tertiary}>
        {translate(
          type === 'PRE_ORDER' ? 'shipping_method.stock.preorder' : 'shipping_method.stock.available',
        )}
      </AppText>
      <AppText font="base12Regular" color={font.tertiary}>
        •
      </AppText>
      <AppText
        testID={statusTestID}
        font="base12Regular"
        color={isEnough ? font.success : font.error}
        style={styles.status}
      >
        {status}
      </AppText>
    </StackView>
  );
}

const styles = StyleSheet.create({ status: { flex: 1 } });
