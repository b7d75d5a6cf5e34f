/**
 * Holds the fixed list of branches and the ways to look them up: by either id, by group, or by
 * what is near a selected branch. The group names are the source of the group type, and the
 * grouped list is derived from the flat one, so a new branch is entered once, in the flat list.
 * The online branch is an ordinary entry with its own group, yet `branchesNear` adds it to every
 * selection. Nothing here depends on a shop's state.
 */
export type GroupId = keyof typeof GROUP_NAMES;

export interface Branch {
  /** The GraphQL id, which is also what "X-Client-Selected-Branch-Id" carries. */
  id: string;
  legacyId: number;
  /**
   * Ties the branch to a key of GROUP_NAMES, and decides which branches `branchesNear` puts
   * together.
   */
  groupId: GroupId;
  /** The name that customers see. */
  city: string;
  publicInitial: string;
  /** The branch's anchor on the contact page. */
  readableId: string;
  /**
   * Null, like `longitude`, for the online branch, which has no place on a map; callers must
   * handle that before computing with it.
   */
  latitude: number | null;
  longitude: number | null;
  address: { street: string; locality: string; region: string; postalCode: string };
  telephone: string;
  shoppingMethod: { cod: boolean; online: boolean; pickUpStore: boolean };
}

interface BranchGroup {
  id: GroupId;
  name: string;
  branches: Branch[];
}

/**
 * The keys are the allowed group ids, since `GroupId` is taken from them. A key that no branch
 * uses compiles, but does not show up in BRANCH_GROUPS.
 */
const GROUP_NAMES = {
  online: 'Online',
  jabodetabek: 'Jabodetabek',
  bandung: 'Bandung',
  surabaya: 'Surabaya',
  makassar: 'Makassar',
};

/**
 * One object shared by several branches, as is the next constant. Changing a flag on one branch in
 * place would change it for the others, so give a branch that differs its own object.
 */
const PICK_UP_ONLY = { cod: false, online: false, pickUpStore: true };
const PICK_UP_AND_COURIER = { cod: false, online: true, pickUpStore: true };

/**
 * Stands in BRANCHES as this very object, because `branchesNear` recognises it by identity; a copy
 * in the list would no longer be matched for other groups.
 */
export const ONLINE_BRANCH: Branch = {
  id: 'br-online',
  legacyId: 2,
  groupId: 'online',
  city: 'Online / COD',
  publicInitial: 'Online',
  readableId: 'online',
  latitude: null,
  longitude: null,
  address: {
    street: 'Jl. Gudang Niaga No. 2',
    locality: 'Jakarta Barat',
    region: 'DKI Jakarta',
    postalCode: '11730',
  },
  telephone: '021-5550102',
  shoppingMethod: { cod: true, online: true, pickUpStore: false },
};

/** The branch that the app falls back on when the customer has chosen none. */
export const DEFAULT_BRANCH: Branch = {
  id: 'br-jakarta-pusat',
  legacyId: 12,
  groupId: 'jabodetabek',
  city: 'Jakarta Pusat',
  publicInitial: 'JKP',
  readableId: 'jakarta-pusat',
  latitude: -6.1862,
  longitude: 106.8341,
  address: {
    street: 'Jl. Kenari Raya No. 12',
    locality: 'Jakarta Pusat',
    region: 'DKI Jakarta',
    postalCode: '10430',
  },
  telephone: '021-5550112',
  shoppingMethod: PICK_UP_AND_COURIER,
};

/**
 * The order counts: lookups and filters keep it, and groups appear in the order in which their
 * first branch does.
 */
export const BRANCHES: readonly Branch[] = [
  ONLINE_BRANCH,
  DEFAULT_BRANCH,
  {
    id: 'br-jakarta-utara',
    legacyId: 11,
    groupId: 'jabodetabek',
    city: 'Jakarta Utara',
    publicInitial: 'JKU',
    readableId: 'jakarta-utara',
    latitude: -6.1384,
    longitude: 106.8639,
    address: {
      street: 'Jl. Dermaga Biru No. 8',
      locality: 'Jakarta Utara',
      region: 'DKI Jakarta',
      postalCode: '14350',
    },
    telephone: '021-5550111',
    shoppingMethod: PICK_UP_ONLY,
  },
  {
    id: 'br-tangerang',
    legacyId: 7,
    groupId: 'jabodetabek',
    city: 'Tangerang',
    publicInitial: 'TGR',
    readableId: 'tangerang',
    latitude: -6.1783,
    longitude: 106.6319,
    address: {
      street: 'Ruko Taman Cemara Blok C7',
      locality: 'Tangerang',
      region: 'Banten',
      postalCode: '15117',
    },
    telephone: '021-5550107',
    shoppingMethod: PICK_UP_ONLY,
  },
  {
    id: 'br-bandung',
    legacyId: 6,
    groupId: 'bandung',
    city: 'Bandung',
    publicInitial: 'BDG',
    readableId: 'bandung',
    latitude: -6.9147,
    longitude: 107.6098,
    address: {
      street: 'Jl. Pinus Asri No. 45',
      locality: 'Bandung',
      region: 'Jawa Barat',
      postalCode: '40115',
    },
    telephone: '022-5550106',
    shoppingMethod: PICK_UP_AND_COURIER,
  },
  {
    id: 'br-surabaya',
    legacyId: 5,
    groupId: 'surabaya',
    city: 'Surabaya',
    publicInitial: 'SBY',
    readableId: 'surabaya',
    latitude: -7.2756,
    longitude: 112.7508,
    address: {
      street: 'Jl. Bahari Indah No. 21',
      locality: 'Surabaya',
      region: 'Jawa Timur',
      postalCode: '60281',
    },
    telephone: '031-5550105',
    shoppingMethod: PICK_UP_AND_COURIER,
  },
  {
    id: 'br-makassar',
    legacyId: 14,
    groupId: 'makassar',
    city: 'Makassar',
    publicInitial: 'MKS',
    readableId: 'makassar',
    latitude: -5.1477,
    longitude: 119.4327,
    address: {
      street: 'Jl. Layar Pinisi No. 3',
      locality: 'Makassar',
      region: 'Sulawesi Selatan',
      postalCode: '90222',
    },
    telephone: '0411-555014',
    shoppingMethod: PICK_UP_ONLY,
  },
];

/**
 * The Set removes repeated group ids and keeps first appearances, which gives online, jabodetabek,
 * bandung, surabaya, makassar. Each group then collects its branches from the flat list, so
 * jabodetabek holds Jakarta Pusat, Jakarta Utara and Tangerang. The branch objects are shared with
 * BRANCHES, not copied.
 */
export const BRANCH_GROUPS: readonly BranchGroup[] = [
  ...new Set(BRANCHES.map((branch) => branch.groupId)),
].map((id) => ({ id, name: GROUP_NAMES[id], branches: BRANCHES.filter((branch) => branch.groupId === id) }));

/**
 * Takes null and undefined so that callers can pass on an optional selection; no branch has such
 * an id, so they give undefined, just as an unknown id does.
 */
export function findBranch(id: string | null | undefined): Branch | undefined {
  return BRANCHES.find((branch) => branch.id === id);
}

export function findBranchByLegacyId(legacyId: number): Branch | undefined {
  return BRANCHES.find((branch) => branch.legacyId === legacyId);
}

/** The stock a customer can reach: the online warehouse, then the selected branch's group. */
export function branchesNear(selectedBranchId: string | null | undefined): Branch[] {
  // An unknown id falls back on the default branch too, and not only a missing one.
  const { groupId } = findBranch(selectedBranchId) ?? DEFAULT_BRANCH;
  // For "br-tangerang" this gives the online branch, Jakarta Pusat, Jakarta Utara and Tangerang,
  // in the order of BRANCHES. For "br-online" it gives the online branch alone, once, although
  // both conditions hold.
  return BRANCHES.filter((branch) => branch === ONLINE_BRANCH || branch.groupId === groupId);
}
