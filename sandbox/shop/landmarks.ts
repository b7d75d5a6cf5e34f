/*
 * Holds a fixed list of places, searched by text or by coordinates. The seeds are expanded once,
 * when the module loads, into LANDMARKS, which both lookups read. searchLandmarks matches words
 * against name and area; addressAt measures the distance to each place and writes an address from
 * the nearest one.
 */
import { REGIONS } from './regions';

export interface Landmark {
  id: string;
  name: string;
  /** "District, city, province", or a sea. */
  area: string;
  postalCode?: string;
  latitude: number;
  longitude: number;
}

type Seed = [name: string, district: string, latitude: number, longitude: number, postalCode?: string];

/**
 * The order matters: ids are made from positions, the first being pl-1, and suggestions come in
 * this order. A row inserted in the middle renumbers those after it.
 */
const SEEDS: Seed[] = [
  ['Taman Cendana', 'Menteng', -6.196312345678, 106.832212345678, '10310'],
  ['Taman Teratai', 'Menteng', -6.2032, 106.8451, '10320'],
  // Has no postal code, so a search never offers it and a pin on it cannot be saved.
  ['Taman Laut Karang Biru', 'Laut Jawa', -5.6, 106.55],
  ['Lapangan Kota', 'Gambir', -6.1754, 106.8271, '10110'],
  ['Pasar Buku Lama', 'Senen', -6.1768, 106.8423, '10410'],
  ['Plaza Melati', 'Kebayoran Baru', -6.2441, 106.7995, '12110'],
  ['Apartemen Tebet Asri', 'Tebet', -6.2297, 106.8523, '12810'],
  ['Pergudangan Sentosa', 'Cengkareng', -6.1472, 106.7351, '11720'],
  ['Ruko Gading Niaga', 'Kelapa Gading', -6.1581, 106.9062, '14240'],
  ['Pasar Batu Mulia', 'Jatinegara', -6.2152, 106.8703, '13310'],
  ['Griya Karawaci', 'Karawaci', -6.1783, 106.6094, '15115'],
  ['Danau Anggrek Loka', 'Serpong', -6.3012, 106.6684, '15310'],
  ['Alun-Alun Kranji', 'Bekasi Barat', -6.2251, 106.9762, '17133'],
  ['Asrama Pondok Jati', 'Beji', -6.3753, 106.8214, '16421'],
  ['Perumahan Bukit Dago', 'Coblong', -6.8852, 107.6137, '40131'],
  ['Pasar Margacinta', 'Buahbatu (Margacinta)', -6.9551, 107.6482, '40286'],
  ['Bukit Sari Indah', 'Banyumanik', -7.0662, 110.4151, '50261'],
  ['Kampung Batik Baciro', 'Gondokusuman', -7.7861, 110.3812, '55221'],
  ['Pertokoan Dharmawangsa', 'Gubeng', -7.2752, 112.7561, '60281'],
  ['Pantai Mentari', 'Denpasar Selatan', -8.6951, 115.2602, '80221'],
  ['Pasar Buah Pringgan', 'Medan Baru', 3.5762, 98.6613, '20153'],
  ['Graha Boulevard', 'Panakkukang', -5.1561, 119.4472, '90231'],
];

/**
 * Reverses the comma-separated parts of the region's name, so "A, B, C" becomes "C, B, A". A
 * district that is not in REGIONS stands as its own area.
 */
const areaOf = (district: string) =>
  REGIONS.find((region) => region.district === district)
    ?.name.split(', ')
    .reverse()
    .join(', ') ?? district;

export const LANDMARKS = SEEDS.map(
  ([name, district, latitude, longitude, postalCode], index): Landmark => ({
    id: `pl-${index + 1}`,
    name,
    area: areaOf(district),
    postalCode,
    latitude,
    longitude,
  }),
);

const MAX_SUGGESTIONS = 5;

/**
 * Every word must occur somewhere in the name or area, in any order and also as part of a word:
 * "dana tam" finds Taman Cendana. Empty text splits into one empty word, which matches everything,
 * so the first five landmarks are returned.
 */
export function searchLandmarks(text: string): Landmark[] {
  const words = text.toLowerCase().split(/[\s,]+/);
  return LANDMARKS.filter(({ name, area }) =>
    words.every((word) => `${name} ${area}`.toLowerCase().includes(word)),
  ).slice(0, MAX_SUGGESTIONS);
}

/**
 * Used for latitude and longitude alike, which treats the ground as flat and is close enough near
 * the equator.
 */
const METRES_PER_DEGREE = 111_000;
const REACH_METRES = 50_000;
const PLOT_METRES = 20;

/** The nearest landmark or, away from it, a house whose number grows with the distance. */
export function addressAt(latitude: number, longitude: number) {
  const [nearest] = LANDMARKS.map((landmark) => ({
    ...landmark,
    metres: Math.hypot(landmark.latitude - latitude, landmark.longitude - longitude) * METRES_PER_DEGREE,
  })).sort((a, b) => a.metres - b.metres);
  // The negated comparison also catches NaN: invalid coordinates give a NaN distance, which fails
  // <= and so returns undefined. Written as metres > REACH_METRES, it would let them through.
  if (!nearest || !(nearest.metres <= REACH_METRES)) return undefined;

  const { name, area, postalCode, metres } = nearest;
  // A point 0.001 degrees from the nearest landmark is 111 metres away, and 111 / 20 rounds down
  // to house 5. Within the first 20 metres the number is 0 and the landmark's own name is used.
  const house = Math.floor(metres / PLOT_METRES);
  const place = house === 0 ? name : `Jl. ${name} No. ${house}`;
  return { text: `${place}, ${area} ${postalCode ?? ''}`.trim(), postalCode };
}
