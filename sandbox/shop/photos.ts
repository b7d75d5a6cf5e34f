/*
 * Keeps uploaded member photos in memory, per shop, and points the member's `photoUrl` at the
 * newest one, whose id `findPhoto` looks up.
 */
import { randomUUID } from 'node:crypto';
import type { Member } from './members';
import { invalid } from './ShopError';
import { defineState, type Shop } from './shop';

interface Photo {
  type: string;
  content: Buffer;
}

export const PHOTOS_PATH = '/uploads/photos';

const MAX_PHOTO_BYTES = 1_500_000;

const photos = defineState(() => new Map<string, Photo>());

/**
 * Both checks come before any change, so a refused upload leaves the member's present photo in
 * place. Exactly 1,500,000 bytes still pass.
 */
export function setPhoto(shop: Shop, member: Member, photo: Photo | undefined): void {
  if (!photo || !/^image\/(jpe?g|png|webp|heic|gif)$/.test(photo.type)) throw invalid('Foto tidak valid.');
  if (photo.content.length > MAX_PHOTO_BYTES) throw invalid('Ukuran foto terlalu besar.');
  // A new address for each upload, or the phone would go on showing its cached picture.
  const id = randomUUID();
  photos(shop).set(id, photo);
  member.photoUrl = `${shop.origin}${PHOTOS_PATH}/${id}`;
}

export const findPhoto = (shop: Shop, id: string) => photos(shop).get(id);
