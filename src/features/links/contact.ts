import { ContactType } from '@/config/constants';
import { settings } from '@/config/settings';
import { links } from '@/platform/links';
import { mapsApp } from '@/platform/mapsApp';
import type { Coordinates } from '@/platform/types';

const STREET_ZOOM = 17;

const toDial = (number: string) => number.replace(/[\s()]/g, '');

export function callPhoneNumber(number: string): void {
  // iOS 16 opens no address with a blank in it.
  void links.open(`tel:${toDial(number)}`);
}

/** Opens the mail, telephone or chat application. */
export function callContact(kind: ContactType, value: string): void {
  if (kind === ContactType.EMAIL) void links.open(`mailto:${value}`);
  if (kind === ContactType.TELPHON) callPhoneNumber(value);
  if (kind === ContactType.WHATSAPP)
    void links.open(`${settings.links.chatUrl}/${toDial(value).replace(/^0/, '62')}`);
}

/** @public */
export function jumpToMap(latitude: number, longitude: number, query?: string): void {
  void mapsApp.open({ latitude, longitude, zoom: STREET_ZOOM, query, placeId: query });
}

/** @public */
export function openCoordsInMap({ latitude, longitude }: Partial<Coordinates>, label: string): void {
  if (latitude && longitude && label)
    void links.open(`geo:0,0?q=${latitude},${longitude}(${encodeURIComponent(label)})`);
}
