/*
 * Tests the media routes over real HTTP against a sandbox: that pictures differ and keep their
 * size, that bad parameters are refused, and that the clip can be read in parts.
 */
import { setUpSandbox } from '@test/sandbox';
import { PRODUCT_KINDS } from './productKinds';
import * as urls from './urls';

const sandbox = setUpSandbox();

async function download(url: string) {
  const response = await fetch(url);
  expect(response.headers.get('content-type')).toBe('image/png');
  return Buffer.from(await response.arrayBuffer());
}

/**
 * A PNG starts with 8 signature bytes, then the header chunk's 4-byte length and 4-byte type, so
 * the width is at byte 16 and the height at byte 20.
 */
const sizeOf = (png: Buffer) => [png.readUInt32BE(16), png.readUInt32BE(20)];

test('every kind of product has a picture of its own', async () => {
  const pictures = await Promise.all(
    PRODUCT_KINDS.map((kind) => download(urls.productPictureUrl(sandbox.shop, kind, '#2F80ED'))),
  );
  // Two kinds drawn alike would collapse into one entry and make the set smaller than the list.
  expect(new Set(pictures.map((png) => png.toString('base64'))).size).toBe(PRODUCT_KINDS.length);
});

test('markup in a text is drawn as text', async () => {
  const { shop } = sandbox;
  // Includes a NUL, which XML cannot hold even in escaped form, so escaping the markup alone would
  // not be enough.
  const title = '</text><A & "B"> 50%\u0000';
  const pictures = await Promise.all(
    [
      urls.bannerUrl(shop, {
        title,
        subtitle: title,
        action: title,
        kinds: ['fan', 'iron'],
        width: 400,
        height: 200,
      }),
      urls.videoCoverUrl(shop, { title }),
      urls.brandLogoUrl(shop, title),
      urls.logoUrl(shop, title),
      urls.storeFrontUrl(shop, title),
    ].map(download),
  );
  expect(pictures.map(sizeOf)).toEqual([
    [400, 200],
    [540, 960],
    [320, 320],
    [300, 120],
    [900, 540],
  ]);
});

// The last two cases are less plain: "constructor" is a property that every object inherits, and a
// repeated title arrives as an array instead of a string.
test.each([
  'products/sofa/ffffff/1.png',
  'products/fan/red/1.png',
  'products/fan/ffffff/4.png',
  'banner.png?width=90000',
  'banner.png?palette=constructor',
  'banner.png?title=a&title=b',
])('refuses %s', async (path) => {
  expect((await fetch(`${sandbox.shop.origin}/media/${path}`)).status).toBe(400);
});

test('the clip is served in ranges, which seeking needs', async () => {
  // Both ends of a range are included, so this asks for four bytes, which hold the type of the
  // MP4's first box.
  const response = await fetch(urls.demoVideoUrl(sandbox.shop), { headers: { range: 'bytes=4-7' } });
  expect([response.status, await response.text()]).toEqual([206, 'ftyp']);
});
