/*
 * Writes the HTML that the web shop's pages share. Articles, campaigns and product pages compose a
 * Page out of link, heading and productGrid, and renderPage sets it between the document's head
 * and a common footer. All of it is plain string building, so what a caller passes is markup by
 * the time it gets here.
 */
import { pictureOf } from '../shop/catalogue/pictures';
import { priceOf } from '../shop/catalogue/prices';
import type { Sku } from '../shop/catalogue/types';
import type { Shop } from '../shop/shop';

// Only the shop's own records are written into these pages, never anything from a request.

const STYLE = `
  * { box-sizing: border-box; }
  html { scrollbar-width: none; }
  body { margin: 0; font: 14px/1.6 system-ui, sans-serif; color: #333; background: #fff; }
  header { padding: 28px 16px; color: #fff; background: linear-gradient(120deg, #001342, #0077d9); }
  h1 { margin: 0; font-size: 22px; line-height: 1.3; }
  h2 { margin: 20px 0 4px; font-size: 16px; color: #001342; }
  p { margin: 4px 0; }
  main { padding: 4px 16px 24px; }
  a { color: #007acc; text-decoration: none; }
  .banner { display: block; width: 100%; aspect-ratio: 2; }
  .card { margin-top: 12px; padding: 12px 16px; border: 1px solid #e6e6e6; border-radius: 10px; scroll-margin: 12px; }
  .card h2 { margin-top: 0; }
  .grid { display: grid; grid-template-columns: 1fr 1fr; gap: 0 12px; }
  .grid a { padding: 10px; color: inherit; font-size: 13px; line-height: 1.4; }
  .grid img { display: block; width: 100%; aspect-ratio: 1; margin-bottom: 8px; border-radius: 6px; }
  .grid b { display: block; margin-top: 4px; color: #ff8500; font-size: 14px; }
  footer { display: flex; flex-wrap: wrap; gap: 8px 20px; padding: 20px 16px; background: #f4f7fa; font-size: 13px; }`;

/**
 * Nothing is escaped: a double quote in the address would end the attribute, and a label may
 * itself hold tags.
 */
export const link = (href: string, label: string) => `<a href="${href}">${label}</a>`;

/**
 * Meant for a Page's top, where the header's coloured background can reach both edges.
 */
export const heading = (title: string, lead: string) => `<header><h1>${title}</h1><p>${lead}</p></header>`;

/**
 * Prices are those for no member, grouped the Indonesian way: 1250000 reads Rp1.250.000. Without
 * SKUs the grid is empty but still there.
 */
export function productGrid(shop: Shop, base: string, skus: readonly Sku[]): string {
  // The picture's alt text is empty because the product's name follows in the same link, and a
  // screen reader would say it twice.
  const cards = skus.map(
    (sku) => `<a class="card" href="${base}/p/${sku.slug}">
      <img src="${pictureOf(shop, sku)}" alt="">${sku.product.name}
      <b>Rp${priceOf(shop, sku, undefined).bottom.toLocaleString('id-ID')}</b>
    </a>`,
  );
  return `<div class="grid">${cards.join('')}</div>`;
}

export interface Page {
  /**
   * Shown only as the document's title. A heading on the page itself has to be part of top.
   */
  title: string;
  /** Spans the whole width above the content. */
  top: string;
  /**
   * Goes inside main, which pads it.
   */
  content: string;
}

/** @param base the web shop's address in the environment that was asked */
export const renderPage = (base: string, { title, top, content }: Page) => `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}</style>
${top}
<main>${content}</main>
<footer>
  ${link(`${base}/`, 'Beranda')}
  ${link(`${base}/about`, 'Tentang Torvak')}
  ${link(`${base}/help`, 'Bantuan')}
  ${link(`${base}/contact`, 'Lokasi toko')}
  ${link(`${base}/careers`, 'Karier')}
  ${link('https://blog.example.org/torvak', 'Blog')}
</footer>
</html>`;
