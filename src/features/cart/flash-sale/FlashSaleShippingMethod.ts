import type { RouteParams } from '@/navigation/routes';

/** A flash-sale purchase always goes by courier, so it skips the choice of how to receive the goods. */
export const FlashSaleShippingMethod: RouteParams['CheckoutScreen'] = {
  shipping_method: {
    method: 'online',
    invoice_type: 1,
    name: {
      IDInvoiceType: 1,
      CheckoutType: 'online',
      Name: 'Regular',
      Fee: 0,
      Disable: false,
      Method: [
        { IDDeliveryService: 1, Name: 'JNE' },
        { IDDeliveryService: 22, Name: 'SICEPAT' },
      ],
    },
  },
  total: 0,
};
