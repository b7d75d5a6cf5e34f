/**
 * Gives each order status the name, colours and Indonesian explanation that clients are shown,
 * with one colour pair shared by all the steps under way.
 */
const ORANGE = { background: '#FFF3E0', text: '#C75B00' };
const BLUE = { background: '#E6F2FF', text: '#0B63CE' };
const GREEN = { background: '#E4F7EC', text: '#1B7F46' };
const RED = { background: '#FDEAEA', text: '#C62828' };

/**
 * The keys are the ids that the sandbox's own code uses, such as in the order plans; the names are
 * separate, so `packing` is shown as "Processing".
 */
export const STATUSES = {
  // The app tells an unpaid order by exactly this name.
  waiting: { name: 'Waiting Payment', color: ORANGE, information: 'Pesanan dibuat dan menunggu pembayaran.' },
  paid: { name: 'Paid', color: BLUE, information: 'Pembayaran telah kami terima.' },
  packing: { name: 'Processing', color: BLUE, information: 'Pesanan sedang disiapkan oleh tim kami.' },
  shipped: { name: 'Shipped', color: BLUE, information: 'Pesanan telah diserahkan kepada kurir.' },
  ready: { name: 'Ready for Pickup', color: BLUE, information: 'Pesanan siap diambil di toko.' },
  completed: {
    name: 'Completed',
    color: GREEN,
    information: 'Pesanan selesai. Terima kasih telah berbelanja.',
  },
  cancelled: { name: 'Cancelled', color: RED, information: 'Pesanan telah dibatalkan.' },
};

/**
 * Derived from the table, so a status added there is accepted here at once.
 */
export type StatusId = keyof typeof STATUSES;
