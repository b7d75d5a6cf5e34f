import { ONE_OF_EACH_MODEL } from './assortment';
import { DAY, roll, seededAt } from './catalogue/seed';
import type { Sku } from './catalogue/types';
import { demoMemberId, type Member } from './members';
import { defineState, type Shop } from './shop';

export interface Review {
  id: number;
  memberId: number;
  sku: Sku;
  /** 1 to 5. */
  stars: number;
  title: string;
  content: string;
  helpfulTotal: number;
  /** Unix seconds. */
  createdAt: number;
}

const OPINIONS = [
  { stars: 5, title: 'Sangat memuaskan', content: 'Barang sesuai deskripsi, dikemas rapi dan cepat sampai.' },
  { stars: 4, title: 'Bagus untuk harganya', content: 'Sudah dipakai dua minggu dan belum ada kendala.' },
  { stars: 5, title: 'Pasti beli lagi', content: 'Bahannya kokoh dan mudah digunakan seisi rumah.' },
  { stars: 3, title: 'Cukup baik', content: 'Berfungsi normal, hanya buku petunjuknya kurang jelas.' },
];

/** Newest first. The regular member has written more than one page of them. */
export const reviews = defineState((shop): Review[] => {
  return [...OPINIONS, ...OPINIONS, ...OPINIONS].flatMap((opinion, index) => {
    const sku = ONE_OF_EACH_MODEL[index];
    if (!sku) return [];
    return {
      ...opinion,
      id: index + 1,
      memberId: demoMemberId('verified'),
      sku,
      helpfulTotal: roll(`helpful ${sku.id}`, 12),
      createdAt: seededAt(shop) - (index + 1) * 9 * DAY,
    };
  });
});

export const reviewsBy = (shop: Shop, member: Member) =>
  reviews(shop).filter((review) => review.memberId === member.id);
