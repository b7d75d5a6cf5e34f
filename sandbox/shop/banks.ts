/** Rule 1 lists the banks that take transfers. */
export const PAYMENT_RULES = [
  {
    id: 1,
    name: 'Bank Transfer',
    banks: [
      { id: 1, name: 'BCA' },
      { id: 2, name: 'Mandiri' },
      { id: 3, name: 'BNI' },
    ],
  },
  { id: 2, name: 'Bayar di Tempat', banks: [{ id: 9, name: 'Tunai' }] },
];
