import { location } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import type { Coordinates } from '@/platform/types';
import { locateName } from './placeSearch';

/**
 * Where a map without a pin should open: at the device or, when that may not be read, at the named region. Rejects when
 * that could not be looked up.
 */
export async function findStart(searchPlace?: string): Promise<Coordinates | undefined> {
  const checked = await permissions.check('location');
  const status = checked === 'denied' ? await permissions.request('location') : checked;
  if (status === 'granted') return location.getCurrentPosition().catch(() => undefined);
  const usesName = status === 'limited' || checked === 'blocked';
  return usesName && searchPlace ? locateName(searchPlace) : undefined;
}
