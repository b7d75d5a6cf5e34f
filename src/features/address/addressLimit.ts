import type { AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import { useAppSelector } from '@/core/store/hooks';
import { Images } from '@/theme/Images';

/** The most addresses that the member may keep, when the profile names a number. */
export const useAddressLimit = () =>
  useAppSelector((state) => state.profile.payload.data?.meta?.address_limit ?? undefined);

/** The toast that refuses one more address, or nothing while there is room. */
export function limitWarning(count: number, limit: number | undefined): AlertMessageOptions | undefined {
  if (limit === undefined || count < limit) return undefined;
  return { image: Images.warning, message: `Maksimal ${limit} alamat, hapus alamat lain terlebih dahulu` };
}
