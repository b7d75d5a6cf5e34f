/*
 * Grows the category tree from a compact outline and offers it both nested and flat. Ids, paths
 * and trails are worked out during the growth, so the outline holds little more than names.
 * `CATEGORIES` lists the same objects as the tree, and `categoryAt` searches that list.
 */
import { slugOf } from './seed';

export interface Category {
  id: string;
  legacyId: number;
  name: string;
  path: string;
  children: Category[];
  /** The paths from the top category down to this one. */
  trail: string[];
}

/** A leaf's name, or a name with its children. */
type Outline = string | [string, ...Outline[]];

const OUTLINES: Record<string, Outline> = {
  'pc-and-laptop': [
    'Komputer & Laptop',
    ['Laptop', 'Laptop Harian', 'Laptop Gaming'],
    ['Periferal', 'Monitor', 'Router'],
  ],
  'smartphone-and-tablet': ['Handphone & Tablet', 'Smartphone', 'Tablet', ['Aksesoris Gadget', 'Power Bank']],
  electronic: [
    'Elektronik',
    'Televisi',
    ['Audio', ['Audio Personal', 'Headphone', 'Earbuds'], ['Audio Rumah', 'Speaker', 'Soundbar']],
  ],
  'home-appliance': [
    'Peralatan Rumah',
    [
      'Dapur',
      ['Alat Masak', 'Rice Cooker', 'Air Fryer', 'Microwave', 'Kompor', 'Panci & Wajan'],
      ['Alat Minuman', 'Blender', 'Teko Listrik', 'Mesin Kopi', 'Dispenser'],
    ],
    ['Penyejuk Ruangan', 'AC', 'Kipas Angin', 'Air Purifier'],
    ['Perawatan Pakaian', 'Mesin Cuci', 'Setrika'],
    'Kulkas',
    'Vacuum Cleaner',
    'Lampu',
  ],
  photography: ['Fotografi', ['Kamera', 'Kamera Mirrorless', 'Kamera Saku']],
  'fashion-make-up-and-beauty-care': ['Fashion & Kecantikan', 'Pengering Rambut', 'Smartwatch'],
  'toys-kids-and-baby': ['Mainan, Anak & Bayi', 'Lampu Tidur Anak', 'Tablet Belajar'],
  hobby: ['Hobi', ['Gaming', 'Gamepad']],
  'sport-and-outdoor': ['Olahraga & Outdoor', 'Jam Olahraga', 'Speaker Outdoor'],
  'office-equipment': 'Peralatan Kantor',
};

/**
 * Numbers a category before its children, in outline order: "Komputer & Laptop" is 201, "Laptop"
 * 202, "Laptop Harian" 203, "Laptop Gaming" 204 and "Periferal" 205. An entry inserted in the
 * middle therefore shifts the legacy ids of those after it.
 */
function growTree(): Category[] {
  let nextLegacyId = 201;
  const grow = (outline: Outline, above: string[], ownPath?: string): Category => {
    // A leaf is wrapped in an array first, since destructuring the bare text would split it into
    // characters.
    const [name, ...children] = typeof outline === 'string' ? ([outline] as const) : outline;
    // Only top categories bring their own path, the key in OUTLINES; the others get theirs from
    // the name.
    const path = ownPath ?? slugOf(name);
    // Builds a new array, so siblings do not write into each other's trail.
    const trail = [...above, path];
    return {
      id: `cat-${path}`,
      legacyId: nextLegacyId++,
      name,
      path,
      trail,
      children: children.map((child) => grow(child, trail)),
    };
  };
  return Object.entries(OUTLINES).map(([path, outline]) => grow(outline, [], path));
}

export const CATEGORY_TREE: readonly Category[] = growTree();

/**
 * Puts a category before its descendants, at any depth; a leaf gives a list of just itself.
 */
export const withDescendants = (category: Category): Category[] => [
  category,
  ...category.children.flatMap(withDescendants),
];

export const CATEGORIES: readonly Category[] = CATEGORY_TREE.flatMap(withDescendants);

/**
 * The first match wins, so paths must be unique across the whole tree, not just among siblings. An
 * unknown path throws a plain Error, not the shop's `notFound`.
 */
export function categoryAt(path: string): Category {
  const category = CATEGORIES.find((each) => each.path === path);
  if (!category) throw new Error(`No category has the path "${path}"`);
  return category;
}
