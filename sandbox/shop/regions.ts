/**
 * Holds the fixed list of regions that addresses are chosen from, and the ways to look one up. The
 * short rows of DISTRICTS are turned once, on loading, into REGIONS, where each region gets its
 * two ids and its full name. The lookups by id and the search by keyword all read that one list,
 * which is shared by all shops.
 */
export interface Region {
  /** The GraphQL id, which REST calls `encoded_id`. */
  id: string;
  legacyId: number;
  /** "Province, city, district". */
  name: string;
  province: string;
  city: string;
  district: string;
  postalCodes: readonly string[];
}

/**
 * The position of a row decides its ids, so new districts belong at the end; one put in between
 * would renumber those after it.
 */
const DISTRICTS: [province: string, city: string, district: string, ...postalCodes: string[]][] = [
  ['DKI Jakarta', 'Jakarta Pusat', 'Menteng', '10310', '10320', '10330', '10340', '10350'],
  ['DKI Jakarta', 'Jakarta Pusat', 'Gambir', '10110', '10120', '10130'],
  ['DKI Jakarta', 'Jakarta Pusat', 'Senen', '10410', '10420', '10430'],
  ['DKI Jakarta', 'Jakarta Selatan', 'Kebayoran Baru', '12110', '12120', '12130'],
  ['DKI Jakarta', 'Jakarta Selatan', 'Tebet', '12810', '12820'],
  ['DKI Jakarta', 'Jakarta Barat', 'Cengkareng', '11720', '11730'],
  ['DKI Jakarta', 'Jakarta Utara', 'Kelapa Gading', '14240', '14250'],
  ['DKI Jakarta', 'Jakarta Timur', 'Jatinegara', '13310', '13320'],
  ['Banten', 'Tangerang', 'Karawaci', '15115', '15116'],
  ['Banten', 'Tangerang Selatan', 'Serpong', '15310', '15311'],
  ['Jawa Barat', 'Bekasi', 'Bekasi Barat', '17133', '17134'],
  ['Jawa Barat', 'Depok', 'Beji', '16421', '16422'],
  ['Jawa Barat', 'Bandung', 'Coblong', '40131', '40132', '40135'],
  ['Jawa Barat', 'Bandung', 'Buahbatu (Margacinta)', '40286', '40287'],
  ['Jawa Tengah', 'Semarang', 'Banyumanik', '50261', '50264'],
  ['DI Yogyakarta', 'Yogyakarta', 'Gondokusuman', '55221', '55223'],
  ['Jawa Timur', 'Surabaya', 'Gubeng', '60281', '60282'],
  ['Bali', 'Denpasar', 'Denpasar Selatan', '80221', '80227'],
  ['Sumatera Utara', 'Medan', 'Medan Baru', '20153', '20154'],
  ['Sulawesi Selatan', 'Makassar', 'Panakkukang', '90231', '90232'],
  // Has no postal codes, so the customer has to type one.
  ['Papua', 'Jayapura', 'Muara Tami'],
];

/**
 * Both ids carry the same number: the first row is `rg-101` and 101, and Coblong, at index 12, is
 * `rg-113` and 113.
 */
export const REGIONS: readonly Region[] = DISTRICTS.map(
  ([province, city, district, ...postalCodes], index) => ({
    id: `rg-${101 + index}`,
    legacyId: 101 + index,
    name: `${province}, ${city}, ${district}`,
    province,
    city,
    district,
    postalCodes,
  }),
);

/**
 * Undefined for a missing id as well as for an unknown one.
 */
export const findRegion = (id: string | null | undefined) => REGIONS.find((region) => region.id === id);

export const findRegionByLegacyId = (legacyId: number) =>
  REGIONS.find((region) => region.legacyId === legacyId);

/**
 * Matches one unbroken piece of the full name, whatever its case: "bandung, cob" finds Coblong,
 * "coblong bandung" finds nothing. A blank keyword matches every region.
 */
export function searchRegions(keyword: string): Region[] {
  const wanted = keyword.trim().toLowerCase();
  return REGIONS.filter((region) => region.name.toLowerCase().includes(wanted));
}
