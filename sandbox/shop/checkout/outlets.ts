import { BRANCHES, type Branch, ONLINE_BRANCH } from '../branches';
import { notFound } from '../ShopError';

export type Way = 'ONLINE' | 'PICKUP' | 'COD';

export const DROPSHIP_FEE = 3000;

/** One way of getting goods from one store: what clients know as a store option. */
export interface Outlet {
  id: string;
  way: Way;
  isPreOrder: boolean;
  /** The store that the customer chose, where a pickup is collected. */
  storeBranch: Branch;
  /** Whose shelves the goods come from, and whose deposit balance may pay. */
  stockBranch: Branch;
  /** Where a parcel leaves or arrives. Goods collected from the store's own shelves have none. */
  outboundBranch?: Branch;
}

/** Makassar orders from the warehouse whatever it lacks, and sends it on if asked. */
const takesPreOrders = (branch: Branch) => branch.groupId === 'makassar';

function serves({ shoppingMethod }: Branch, way: Way): boolean {
  return { ONLINE: shoppingMethod.online, PICKUP: shoppingMethod.pickUpStore, COD: shoppingMethod.cod }[way];
}

export const outletId = (way: Way, store: Branch, isPreOrder = false) =>
  `${way.toLowerCase()}-${store.readableId}${isPreOrder ? '-pre-order' : ''}`;

/** The store's own stock first. Empty when the store does not offer that way. */
export function outletsOf(storeBranch: Branch, way: Way): Outlet[] {
  if (!serves(storeBranch, way) && !(way === 'ONLINE' && takesPreOrders(storeBranch))) return [];
  const kinds = takesPreOrders(storeBranch) ? [false, true] : [false];
  return kinds.map((isPreOrder) => ({
    id: outletId(way, storeBranch, isPreOrder),
    way,
    isPreOrder,
    storeBranch,
    stockBranch: isPreOrder ? ONLINE_BRANCH : storeBranch,
    outboundBranch: way === 'PICKUP' && !isPreOrder ? undefined : storeBranch,
  }));
}

const OUTLETS = (['ONLINE', 'PICKUP', 'COD'] as const).flatMap((way) =>
  BRANCHES.flatMap((branch) => outletsOf(branch, way)),
);

/** With `way`, an option of another way is not found. */
export function requireOutlet(id: string, way?: Way): Outlet {
  const outlet = OUTLETS.find((known) => known.id === id && (!way || known.way === way));
  if (!outlet) throw notFound('Metode belanja tidak ditemukan.');
  return outlet;
}

/** Cash on delivery has this one, so its checkout names none. */
export const COD_OUTLET = requireOutlet(outletId('COD', ONLINE_BRANCH));

export const allowsDropship = ({ way, storeBranch }: Outlet) =>
  way === 'ONLINE' && !takesPreOrders(storeBranch);

export const storeNameOf = (branch: Branch) =>
  branch === ONLINE_BRANCH ? 'Gudang Online' : `Toko ${branch.city}`;
