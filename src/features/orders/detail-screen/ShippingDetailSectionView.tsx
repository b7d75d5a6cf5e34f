import { AppText } from '@/components/text/AppText';
import type { CopyHandler, OrderDetail, OrderParticulars } from '@/features/orders/Order';
import { CopyButton } from '@/features/orders/views/CopyButton';
import { ColumnRow, Label, Section } from '@/features/orders/views/Section';
import { OrderTypeId } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';

type Delivery = Partial<Omit<NonNullable<OrderParticulars['online']>, '__typename'>>;

interface Props {
  data?: Delivery | null;
  orderTye: OrderDetail['type'];
  onAwbCopyPress?: CopyHandler;
}

function addressLines({ address, cityName, provinceName, postalCode }: NonNullable<Delivery['address']>) {
  const area = [provinceName, postalCode].filter(Boolean).join(' - ');
  return [address, cityName, area].filter(Boolean).join('\n');
}

export function ShippingDetailSectionView({ data, orderTye, onAwbCopyPress }: Props) {
  if (orderTye?.id === OrderTypeId.Direct || orderTye?.id === OrderTypeId.Pickup) return null;
  const { deliveryType, airWaybillCode, address } = data ?? {};
  const waybillLabel = translate('detail_invoice.alamat.awb2');

  return (
    <Section title={translate('detail_invoice.title_shipping')}>
      {deliveryType ? (
        <ColumnRow left={<Label text={translate('detail_invoice.alamat.method2')} />}>
          <AppText font="base12Regular">{deliveryType}</AppText>
        </ColumnRow>
      ) : null}
      {orderTye?.id === OrderTypeId.Online && (
        <ColumnRow
          left={
            <>
              <Label text={waybillLabel} />
              {airWaybillCode ? (
                <CopyButton
                  tint={Colors.black300}
                  text={airWaybillCode}
                  label={waybillLabel}
                  onCopy={onAwbCopyPress}
                />
              ) : null}
            </>
          }
        >
          <AppText font="base12Regular">{airWaybillCode ?? '-'}</AppText>
        </ColumnRow>
      )}
      <ColumnRow left={<Label text={translate('detail_invoice.alamat.shipping')} />}>
        {address && (
          <>
            <AppText font="base12Bold">{address.receiver}</AppText>
            <AppText font="base12Regular">{address.telephone}</AppText>
            <AppText font="base12Regular">{addressLines(address)}</AppText>
          </>
        )}
      </ColumnRow>
    </Section>
  );
}
