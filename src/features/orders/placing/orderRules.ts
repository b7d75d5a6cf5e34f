import { canonicalStringify } from '@apollo/client/utilities';
import type { AppError } from '@/core/errors/AppError';
import type { DropshipAddress, SavedAddress } from '@/navigation/params/address';

/**
 * Changes whenever a parcel would go somewhere else. Becoming the primary address moves nothing, nor does the order of
 * the fields, which differs between the cache and an answer.
 */
export const destinationOf = (address: SavedAddress | DropshipAddress | undefined) =>
  address && canonicalStringify({ ...address, isPrimary: undefined });

/** Any other failure, such as a lost connection, says nothing about the voucher. */
export const isVoucherVerdict = ({ code }: AppError) => String(code).startsWith('VOUCHER_');
