import type { Coordinates } from '@/platform/types';

export type Position = Coordinates;

const EARTH_RADIUS_KM = 6371;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (degrees: number) => Math.sin(toRadians(degrees) / 2) ** 2;

/** The great-circle distance. */
export function distanceInKm(from: Position, to: Position): number {
  const parallels = Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude));
  const arc = haversine(to.latitude - from.latitude) + parallels * haversine(to.longitude - from.longitude);
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(Math.min(1, arc)));
}
