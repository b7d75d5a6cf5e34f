/*
 * Builds the address of a map view and opens it through `links`, with Apple Maps on iOS and Google
 * Maps elsewhere.
 */
import { device } from './device';
import { links } from './links';
import type { Coordinates } from './types';

interface MapTarget extends Coordinates {
  zoom: number;
  query?: string;
  placeId?: string;
}

function mapUrl({ latitude, longitude, zoom, query, placeId }: MapTarget): string {
  const point = `${latitude},${longitude}`;
  // An empty query counts as missing too; the point -6.2, 106.8 is then searched for as
  // "-6.2%2C106.8".
  const search = encodeURIComponent(query || point);
  if (device.os === 'ios') return `https://maps.apple.com/?ll=${point}&z=${zoom}&q=${search}`;
  const place = placeId ? `&query_place_id=${encodeURIComponent(placeId)}` : '';
  return `https://www.google.com/maps/search/?api=1&query=${search}${place}&center=${point}&zoom=${zoom}`;
}

export const mapsApp = {
  open: (target: MapTarget) => links.open(mapUrl(target)),
};
