/*
 * Draws the sandbox's pictures on request and serves its demo clip. The read functions check
 * values from the address and either return a usable one or throw a 400 refusal. A draw function
 * then builds the drawing as a string, which renderPng turns into a PNG. The picture wrapper ties
 * drawing, rendering and response together, so a new picture needs only a function of its
 * parameters and a route.
 */
import { join } from 'node:path';
import { type RequestHandler, Router } from 'express';
import type { Area } from '../http/area';
import { ShopError } from '../shop/ShopError';
import { isPaletteName, PALETTES } from './palettes';
import { PRODUCT_KINDS } from './productKinds';
import { drawProductIcon, drawProductPicture } from './products/drawProduct';
import { renderPng } from './render';
import { drawBadge, drawBrandLogo, drawPartnerLogo } from './scenes/lettering';
import { drawNoPicture } from './scenes/noPicture';
import { drawPromotion } from './scenes/promotion';
import { drawStoreFront } from './scenes/storeFront';
import { PRODUCT_VIEWS } from './urls';

const LONGEST_TEXT = 160;

/**
 * The never return type lets the readers end in refuse without widening the type of their result.
 */
function refuse(what: string): never {
  throw new ShopError('BAD_REQUEST', `Cannot draw that ${what}`, { status: 400 });
}

/**
 * A missing value counts as an empty string and passes. The length is measured before trimming, so
 * 161 spaces are refused.
 */
const readText = (value: unknown = '') =>
  typeof value === 'string' && value.length <= LONGEST_TEXT ? value.trim() : refuse('text');

/**
 * Returns the list's own entry and not the input, which gives the result its narrow type without a
 * cast.
 */
const readKind = (value: unknown) =>
  PRODUCT_KINDS.find((kind) => kind === value) ?? refuse('kind of product');

/**
 * The address supplies text, so each view is turned into text for the comparison.
 */
const readView = (value: unknown) => PRODUCT_VIEWS.find((view) => `${view}` === value) ?? refuse('view');

/**
 * The address leaves out the #, which would start a fragment, and it is put back here. Going
 * through readText first refuses an array, which the pattern's test would otherwise convert to
 * text.
 */
const readColour = (value: unknown) =>
  /^[0-9a-f]{6}$/i.test(readText(value)) ? `#${readText(value)}` : refuse('colour');

function readPalette(value: unknown) {
  // A missing palette reads as an empty string, not undefined, so || is needed for the default.
  const name = readText(value) || 'blue';
  return isPaletteName(name) ? PALETTES[name] : refuse('palette');
}

/**
 * Text that is no number becomes NaN, which fails both comparisons and is refused. Rounding comes
 * first, so 31.6 passes as 32.
 */
function readPixels(value: unknown): number {
  const pixels = Math.round(Number(value));
  return pixels >= 32 && pixels <= 2000 ? pixels : refuse('size');
}

const picture =
  (draw: (parameters: Record<string, unknown>) => string): RequestHandler =>
  async (request, response) => {
    // Path parameters are spread last and win over query parameters of the same name:
    // /media/icons/fan/ffffff.png?kind=iron still draws a fan.
    const png = await renderPng(draw({ ...request.query, ...request.params }));
    response.type('png').set('Cache-Control', 'max-age=3600').send(png);
  };

const named = (draw: (name: string) => string) => picture(({ name }) => draw(readText(name)));

/**
 * The upload-style route has no view in its path, so the default of 1 applies there. Its size
 * segment is not read.
 */
const product = picture(({ kind, colour, view = '1' }) =>
  drawProductPicture(readKind(kind), readColour(colour), readView(view)),
);

const icon = picture(({ kind, colour }) => drawProductIcon(readKind(kind), readColour(colour)));

/**
 * Splitting an empty string gives one empty entry, which filter(Boolean) drops, so a banner
 * without kinds is drawn with no goods instead of being refused. "fan,iron" gives two.
 */
const banner = picture(({ title, subtitle, action, palette, kinds, width = 1280, height = 500 }) =>
  drawPromotion({
    title: readText(title),
    subtitle: readText(subtitle),
    action: readText(action),
    palette: readPalette(palette),
    kinds: readText(kinds).split(',').filter(Boolean).map(readKind),
    width: readPixels(width),
    height: readPixels(height),
  }),
);

export const mediaArea: Area = {
  routes: Router()
    .get('/media/products/:kind/:colour/:view.png', product)
    // The address form of the shop's uploads, which the development fixtures use.
    .get('/:year/:month/images/products/:colour/:size/:kind.png', product)
    .get('/media/icons/:kind/:colour.png', icon)
    .get('/media/banner.png', banner)
    .get(
      [279, 100, 55].map((size) => `/images/products/no-image-${size}.png`),
      picture(drawNoPicture),
    )
    .get(
      '/images/new/logo-blue.png',
      picture(() => drawBrandLogo('Torvak')),
    )
    .get('/images/new/kordavi/logo.png', picture(drawPartnerLogo))
    .get('/media/brands/:name.png', named(drawBrandLogo))
    .get('/media/logos/:name.png', named(drawBadge))
    .get('/media/stores/:name.png', named(drawStoreFront))
    .get('/media/videos/demo.png', picture(drawNoPicture))
    .get('/media/videos/missing.mp4', (_request, response) => response.sendStatus(404))
    .get('/media/videos/demo.mp4', (_request, response) =>
      response.sendFile('demo.mp4', { root: join(__dirname, 'video') }),
    ),
};
