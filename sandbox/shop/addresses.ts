/*
 * Keeps the delivery addresses of a shop's members in one book per shop, filled from SEEDS when
 * its state is made. Reads go through `addressesOf`, which narrows the book to one member, so a
 * member can reach only their own entries. Adding and changing validate the whole address before
 * touching the book. Adding, changing and deleting all end in `settlePrimary`, which must run
 * after the book has its new content. The functions hand out the stored objects themselves, not
 * copies.
 */
import { demoMemberId, type Member, type MemberKey } from './members';
import { REGIONS, type Region } from './regions';
import { invalid, notFound } from './ShopError';
import { defineState, type Shop } from './shop';

interface Pin {
  latitude: number;
  longitude: number;
  mapAddress: string;
  mapPostalCode: string;
}

export interface AddressDetails {
  receiver: string;
  telephone: string;
  /** Three when written through REST, one when written through GraphQL. */
  lines: string[];
  region: Region;
  postalCode: string;
  isPrimary: boolean;
  pin?: Pin;
}

export interface Address extends AddressDetails {
  /** The id of the REST writes. */
  readonly legacyId: number;
  /** The id that checkout sends: `encodedId` of a three-line address, `id` of a pin-point one. */
  readonly id: string;
  readonly memberId: number;
}

/**
 * The seeds take 501 to 507, so the first address added later gets 508.
 */
const FIRST_ID = 501;

export function knownRegion(region: Region | undefined): Region {
  if (!region) throw invalid('Kota/Kecamatan tidak ditemukan.');
  return region;
}

type Seed = [owner: MemberKey, receiver: string, district: string, lines: string[], pin?: Pin];

/** Each member's first address is the primary one. */
const SEEDS: Seed[] = [
  [
    'verified',
    'Budi Santoso',
    'Menteng',
    ['Jl. Cendana No. 12, RT 004/RW 002', 'Pagar hijau, seberang taman'],
    {
      latitude: -6.1963,
      longitude: 106.8322,
      mapAddress: 'Jl. Cendana No. 12, Menteng, Jakarta Pusat, DKI Jakarta 10310',
      mapPostalCode: '10310',
    },
  ],
  ['verified', 'Ratna Santoso', 'Coblong', ['Jl. Kenanga Asri No. 8', 'Perumahan Bukit Dago Blok C']],
  ['dealer', 'Hendra Wijaya', 'Kelapa Gading', ['Ruko Gading Niaga Blok B No. 3']],
  ['dealer', 'Gudang Wijaya Elektronik', 'Cengkareng', ['Pergudangan Sentosa Kav. 17']],
  ['dealer', 'Toko Wijaya Surabaya', 'Gubeng', ['Jl. Dharmawangsa No. 45']],
  ['unverifiedPhone', 'Dewi Lestari', 'Tebet', ['Jl. Tebet Timur Dalam No. 21']],
  ['pinBlocked', 'Lina Marlina', 'Serpong', ['Jl. Anggrek Loka Blok D No. 6']],
];

/**
 * Derives both ids from one number, so they cannot drift apart: 501 gives `legacyId` 501 and `id`
 * "ad-501".
 */
const identify = (legacyId: number, memberId: number) => ({ legacyId, id: `ad-${legacyId}`, memberId });

/**
 * The `lines` and `pin` of a seeded address are the very objects in SEEDS. Replace them, as
 * `changeAddress` does, rather than altering them in place, or the seeds change too.
 */
const book = defineState(() => ({
  nextId: FIRST_ID + SEEDS.length,
  addresses: SEEDS.map(([owner, receiver, district, lines, pin], index): Address => {
    // A seed whose district is missing from REGIONS throws here, while the state is being made,
    // instead of leaving an address without a region.
    const region = knownRegion(REGIONS.find((each) => each.district === district));
    // The first seed gets the telephone 081255500501, which passes `check`. `isPrimary` compares
    // the owner with that of the seed before, so one owner's seeds must stand next to each other:
    // the second "verified" row follows another and is not primary.
    return {
      ...identify(FIRST_ID + index, demoMemberId(owner)),
      receiver,
      telephone: `081255500${FIRST_ID + index}`,
      lines,
      region,
      postalCode: region.postalCodes[0] ?? '',
      isPrimary: SEEDS[index - 1]?.[0] !== owner,
      pin,
    };
  }),
}));

export const addressesOf = (shop: Shop, member: Member): Address[] =>
  book(shop).addresses.filter(({ memberId }) => memberId === member.id);

/** A text is compared with `id`, a number with `legacyId`. Another member's address is not found. */
export function requireAddress(shop: Shop, member: Member, id: string | number): Address {
  // The comparison is strict, so the text "501" does not find the address whose `legacyId` is 501,
  // while "ad-501" and the number 501 do.
  const address = addressesOf(shop, member).find((each) => each.id === id || each.legacyId === id);
  if (!address) throw notFound('Alamat tidak ditemukan.');
  return address;
}

/**
 * Empty lines are dropped before joining, so they leave no double spaces, and an address with
 * nothing but empty lines becomes an empty text, which `check` refuses.
 */
export const fullAddress = ({ lines }: Pick<AddressDetails, 'lines'>) => lines.filter(Boolean).join(' ');

function check(details: AddressDetails): void {
  if (!details.receiver || !fullAddress(details)) throw invalid('Nama dan alamat penerima harus diisi.');
  // "08" and up to 11 more digits, so 2 to 13 digits in all, without spaces or a country prefix.
  if (!/^08\d{0,11}$/.test(details.telephone)) throw invalid('Nomor telepon tidak valid.');
  if (!/^\d{5}$/.test(details.postalCode)) throw invalid('Kode pos tidak valid.');
}

/** A member with addresses has exactly one primary: `chosen`, else the one that was, else the first. */
function settlePrimary(shop: Shop, member: Member, chosen?: Address): void {
  const addresses = addressesOf(shop, member);
  const primary = chosen ?? addresses.find(({ isPrimary }) => isPrimary) ?? addresses[0];
  // Compares by identity, so `chosen` has to be the stored object and already in the book; a copy
  // would leave the member with no primary at all. With no addresses the loop does nothing.
  for (const address of addresses) address.isPrimary = address === primary;
}

export function addAddress(shop: Shop, member: Member, details: AddressDetails): Address {
  check(details);
  // Counted before the new address goes in: with a limit of 3, the third is accepted and the
  // fourth refused. A member without a limit is compared with infinity.
  if (addressesOf(shop, member).length >= (member.addressLimit ?? Number.POSITIVE_INFINITY)) {
    throw invalid(`Maksimal ${member.addressLimit} alamat yang dapat disimpan.`);
  }
  // The ids are spread last so that nothing in `details` can override them. The counter only goes
  // up, so the number of a deleted address is not handed out again.
  const address = { ...details, ...identify(book(shop).nextId++, member.id) };
  book(shop).addresses.push(address);
  // A first address becomes primary even when `details.isPrimary` is false, because
  // `settlePrimary` then falls back on the first in the list.
  settlePrimary(shop, member, details.isPrimary ? address : undefined);
  return address;
}

export function changeAddress(
  shop: Shop,
  member: Member,
  id: string | number,
  changes: Partial<AddressDetails>,
): Address {
  const address = requireAddress(shop, member, id);
  // Checks the merged result before anything is assigned, so a refused change leaves the stored
  // address as it was.
  check({ ...address, ...changes });
  Object.assign(address, changes);
  // Clearing `isPrimary` on the primary leaves none marked, so the member's first address takes
  // over, which may be the same one again.
  settlePrimary(shop, member, changes.isPrimary ? address : undefined);
  return address;
}

export function deleteAddress(shop: Shop, member: Member, id: string | number): Address {
  const address = requireAddress(shop, member, id);
  // Builds a new array, so a list fetched earlier from the book still holds the address. If the
  // primary was deleted, the next line promotes the first that remains.
  book(shop).addresses = book(shop).addresses.filter((each) => each !== address);
  settlePrimary(shop, member);
  return address;
}
