import type { PaletteName } from './palettes';
import type { ProductKind } from './productKinds';

/** A `Shop`, or anything else that knows where the sandbox is reached. */
interface Host {
  origin: string;
}

/** In the studio, in a room, and close up. */
export const PRODUCT_VIEWS = [1, 2, 3] as const;
export type ProductView = (typeof PRODUCT_VIEWS)[number];

export interface Promotion {
  /** Left out, the picture shows the goods alone. */
  title?: string;
  subtitle?: string;
  /** The words on the drawn button, such as "Belanja Sekarang". */
  action?: string;
  palette?: PaletteName;
  /** Up to three. */
  kinds?: readonly ProductKind[];
  /** Pixels, 32 to 2000. Ask for the shape in which the screen draws it: the layout adapts. */
  width?: number;
  height?: number;
}

export const DEMO_VIDEO_SECONDS = 12;

const hex = (colour: string) => colour.replace('#', '').toLowerCase();

function mediaUrl({ origin }: Host, path: string, parameters: Record<string, unknown> = {}): string {
  const query = Object.entries(parameters)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');
  return `${origin}/media/${path}${query && `?${query}`}`;
}

/** 600 by 600. Colours are "rrggbb", with or without "#". */
export const productPictureUrl = (host: Host, kind: ProductKind, colour: string, view: ProductView = 1) =>
  mediaUrl(host, `products/${kind}/${hex(colour)}/${view}.png`);

/** The product alone on a transparent ground, 256 by 256: for categories and menus. */
export const productIconUrl = (host: Host, kind: ProductKind, colour = '2f80ed') =>
  mediaUrl(host, `icons/${kind}/${hex(colour)}.png`);

/** A mark above the name, 320 by 320. */
export const brandLogoUrl = (host: Host, name: string) =>
  mediaUrl(host, `brands/${encodeURIComponent(name)}.png`);

/** A lettered badge for a bank or a courier, 300 by 120. */
export const logoUrl = (host: Host, name: string) => mediaUrl(host, `logos/${encodeURIComponent(name)}.png`);

/** 1280 by 500 unless told otherwise. */
export const bannerUrl = (host: Host, promotion: Promotion) => mediaUrl(host, 'banner.png', { ...promotion });

/** 540 by 960 unless told otherwise. */
export const videoCoverUrl = (host: Host, promotion: Promotion) =>
  bannerUrl(host, { width: 540, height: 960, ...promotion });

/** A branch seen from the street, 900 by 540. */
export const storeFrontUrl = (host: Host, branchName: string) =>
  mediaUrl(host, `stores/${encodeURIComponent(branchName)}.png`);

/** A silent portrait clip. */
export const demoVideoUrl = (host: Host) => mediaUrl(host, 'videos/demo.mp4');
