import { StyleSheet, View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { BRANCH_ONLINE_SALES, KORDAVI_LOGO } from '@/config/constants';
import type { CopyHandler, OrderDetail } from '@/features/orders/Order';
import { BadgePurchaseStatus } from '@/features/orders/views/BadgePurchaseStatus';
import { CopyButton } from '@/features/orders/views/CopyButton';
import { OrderTypeChips } from '@/features/orders/views/OrderTypeChips';
import { Label, Section, sectionStyles, ValueRow } from '@/features/orders/views/Section';
import { timeStampToWithSpaceFormat } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  data: OrderDetail;
  status: OrderDetail['status'];
  onPressDetail: () => void;
  onPressClipBoard: CopyHandler;
}

export function PurchaseHistoryDetailSectionStatus({ data, status, onPressDetail, onPressClipBoard }: Props) {
  const codeLabel = translate('confirm_payment.order_code');
  const branch =
    data.salesBranchName === BRANCH_ONLINE_SALES ? translate('online_store') : data.salesBranchName;
  return (
    <Section>
      <View style={[sectionStyles.spread, styles.head]}>
        <View style={styles.status}>
          <Label text="Status Pesanan" />
          <BadgePurchaseStatus status={status} />
        </View>
        <TouchableOsResponsive role="button" hitSlop={theme.space.medium} onPress={onPressDetail}>
          <AppText font="base12SemiBold" color={Colors.blue500}>
            {translate('history.show_detail')}
          </AppText>
        </TouchableOsResponsive>
      </View>
      <Dash />
      <ValueRow label={codeLabel}>
        <View style={sectionStyles.inline}>
          <AppText font="base12Bold">{data.code}</AppText>
          <CopyButton size={15} text={data.code} label={codeLabel} onCopy={onPressClipBoard} />
        </View>
      </ValueRow>
      <ValueRow label={translate('history.branch')}>
        <View style={sectionStyles.stackAtEnd}>
          <AppText font="base12SemiBold">{branch}</AppText>
          <OrderTypeChips order={data} />
        </View>
      </ValueRow>
      {data.createdAt ? (
        <ValueRow
          label={translate('history.purchase_date')}
          value={timeStampToWithSpaceFormat(data.createdAt)}
        />
      ) : null}
      {data.isHandledByKordavi && (
        <>
          <Dash />
          <View style={sectionStyles.centred}>
            <Label text={translate('detail_invoice.processed_by')} />
            <Picture source={KORDAVI_LOGO} accessibilityLabel="Kordavi" width={100} height={13} />
          </View>
        </>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center' },
  status: { alignItems: 'flex-start', gap: theme.space.xs },
});
