/** A flash-sale purchase always goes by courier, so it skips the choice of how to receive the goods. */
export const FlashSaleShippingMethod = {
  shipping_method: {
    method: 'online' as const,
    invoice_type: 1 as const,
    name: {
      IDInvoiceType: 1 as const,
      CheckoutType: 'online' as const,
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
