/*
 * Lists the shop's branches in the shape of the legacy query. The records come from a fixed list,
 * and contact details, opening hours and courier logos are put around them on each call, without
 * asking for a member.
 */
import type { Area } from '../http/area';
import { logoUrl } from '../media/urls';
import { BRANCHES, type Branch } from '../shop/branches';
import type { Shop } from '../shop/shop';

/**
 * The order matters: ids count from 1 for Senin, and the first five days close at 19:00. Jumat has
 * index 4, while Sabtu, with index 5, closes at 17:00.
 */
const DAYS = ['Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu', 'Minggu'];
const COURIERS = ['Kilat', 'Sampai'];

function contactOf(shop: Shop, { id, readableId, address, telephone }: Branch) {
  const map = `${shop.origin}/contact#${readableId}`;
  return {
    id,
    map,
    mapEmbed: map,
    email: `${readableId}@example.com`,
    off: ['Hari Besar'],
    address: {
      id,
      streetAddress: [address.street],
      addressLocality: address.locality,
      addressRegion: address.region,
      postalCode: address.postalCode,
    },
    contacts: [{ id: 'sales', details: [{ id: 'phone', name: 'Telepon', value: telephone }] }],
    operationHour: DAYS.map((labelId, index) => ({
      id: String(index + 1),
      day: { id: String(index + 1), labelId },
      open: '09:00',
      close: index < 5 ? '19:00' : '17:00',
    })),
  };
}

/**
 * The outer id is the legacy one and the inner branch keeps its own. A branch without online
 * shopping gets no couriers.
 */
function toLegacyBranch(shop: Shop, branch: Branch) {
  const couriers = branch.shoppingMethod.online ? COURIERS : [];
  const onlineDeliveries = couriers.map((name) => ({ logo: logoUrl(shop, name) }));
  return { id: branch.legacyId, branch: { ...branch, contact: contactOf(shop, branch), onlineDeliveries } };
}

export const branchesArea: Area = {
  resolvers: {
    allLegacyBranches: (_args, { shop }) => ({
      edges: BRANCHES.map((branch) => toLegacyBranch(shop, branch)),
    }),
  },
};
