import { Span } from '@/components/text/Span';

/** Three bullet lines. The last one comes without its full stop, which only the payment step sets. */
export const depositTerms = (ending = '') => [
  <Span key="lock">
    Apabila transaksi menggunakan deposit, maka{' '}
    <Span face="OpenSansBold">semua saldo deposit akan dikunci.</Span>
  </Span>,
  <Span key="release">
    <Span face="OpenSansBold">Deposit</Span> dapat digunakan kembali{' '}
    <Span face="OpenSansBold">setelah proses transaksi selesai.</Span>
  </Span>,
  `Apabila pembayaran dibawah Rp10.000, maka akan dibulatkan ke Rp10.000. Kelebihan pembayaran akan dikembalikan dalam bentuk deposit${ending}`,
];
