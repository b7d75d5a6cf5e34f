import type { AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import { useAppSelector } from '@/core/store/hooks';
import { Images } from '@/theme/Images';

/** The most addresses that the member may keep: unknown until the profile has come, then `byDefault` if it names none. */
export const useAddressLimit = (byDefault?: number) =>
  useAppSelector(({ profile: { payload } }) =>
    payload.data ? (payload.data.meta?.address_limit ?? byDefault) : undefined,
  );

/** The toast that refuses one more address, or nothing while there is room. */
export function limitWarning(count: number, limit: number | undefined): AlertMessageOptions | undefined {
  if (limit === undefined || count < limit) return undefined;
  return { image: Images.warning, message: `Maksimal ${limit} alamat, hapus alamat lain terlebih dahulu` };
}
