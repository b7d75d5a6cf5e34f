import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { AppText } from '@/components/text/AppText';
import { type OrderDetail, showsPayment } from '@/features/orders/Order';
import { Section } from '@/features/orders/views/Section';
import { OrderTypeId } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Metrics, useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  order?: OrderDetail;
  onPressDetail: () => void;
  onPressHome: () => void;
  testID?: string;
}

export function CheckoutFinishBottom({ order, onPressDetail, onPressHome, testID }: Props) {
  const bottomPadding = useBottomPadding(theme.space.large);
  const isSentOncePaid = !order || (showsPayment(order) && order.type?.id !== OrderTypeId.Cod);
  return (
    <Section testID={testID} style={bottomPadding}>
      {isSentOncePaid && (
        <AppText testID="txtInfo" font="base12Regular" color={Colors.black500} align="center">
          {translate('payment.info_checkout_finish')}
        </AppText>
      )}
      <SkyButton testID="btnGotoDetail" onPress={onPressDetail} style={styles.button}>
        {translate('payment.goto_detail')}
      </SkyButton>
      <SkyButtonLight testID="btnGotoHome" onPress={onPressHome} style={styles.button}>
        {translate('payment.back_to_home')}
      </SkyButtonLight>
    </Section>
  );
}

const styles = StyleSheet.create({
  button: { height: Metrics.button.height, borderRadius: 5 },
});
