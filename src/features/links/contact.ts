import { ContactType } from '@/config/constants';
import { settings } from '@/config/settings';
import { links } from '@/platform/links';
import { mapsApp } from '@/platform/mapsApp';
import type { Coordinates } from '@/platform/types';

const STREET_ZOOM = 17;

export function callPhoneNumber(number: string): void {
  void links.open(`tel:${number}`);
}

/** Opens the mail, telephone or chat application. */
export function callContact(kind: ContactType, value: string): void {
  const number = value.replace(/[\s()]/g, '');
  if (kind === ContactType.EMAIL) void links.open(`mailto:${value}`);
  if (kind === ContactType.TELPHON) callPhoneNumber(number);
  if (kind === ContactType.WHATSAPP)
    void links.open(`${settings.links.chatUrl}/${number.replace(/^0/, '62')}`);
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
