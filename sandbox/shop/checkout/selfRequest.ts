import { BRANCHES, type Branch } from '../branches';
import { ShopError } from '../ShopError';

/** The text of the QR code at the branch's counter. */
export const branchToken = (branch: Branch) => `torvak-ssd-${branch.readableId}`;

export function requireTokenBranch(token: string): Branch {
  const branch = BRANCHES.find((known) => known.shoppingMethod.pickUpStore && branchToken(known) === token);
  if (!branch)
    throw new ShopError('SSD_INVALID_TOKEN', 'Kode QR tidak dikenali. Pindai kode QR di kasir toko.');
  return branch;
}
