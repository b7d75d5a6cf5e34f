/**
 * Builds a PDF as one string and encodes it as Latin-1 at the end. Lines are split, cut to the
 * page's width, grouped into pages and turned into drawing commands; writePdf then numbers the
 * objects and indexes where each begins. String lengths serve as byte counts throughout, so every
 * character must fit in one byte, which literal ensures for the given text.
 */
const PAGE = { width: 595, height: 842, margin: 56 };
const LINE_HEIGHT = 16;
/**
 * The first baseline lies at 842 - 124 = 718 and the 42nd at 718 - 41 × 16 = 62, just above the
 * bottom margin of 56.
 */
const LINES_PER_PAGE = 42;
/** What fits between the margins in 10-point Courier. */
const LINE_LENGTH = 80;

/** The standard fonts know Latin-1 only. */
const literal = (text: string) =>
  `(${text.replace(/[^ -~\u00a0-\u00ff]/gu, '?').replace(/[\\()]/g, '\\$&')})`;

/**
 * Gives at least one chunk even for an empty list, which keeps blank lines and gives an empty
 * document its one page. 50 items in chunks of 42 give 42 and 8.
 */
function chunks<Item>(items: readonly Item[], size: number): Item[][] {
  const count = Math.max(1, Math.ceil(items.length / size));
  return Array.from({ length: count }, (_, index) => items.slice(index * size, (index + 1) * size));
}

function pageContent(title: string, lines: string[]): string {
  const { width, height, margin } = PAGE;
  return [
    `0.04 0.39 0.81 rg 0 ${height - 90} ${width} 90 re f`,
    `BT 1 g /Title 20 Tf ${margin} ${height - 54} Td ${literal(title)} Tj ET`,
    `BT 0.1 g /Body 10 Tf ${LINE_HEIGHT} TL ${margin} ${height - 124} Td`,
    ...lines.map((line) => `${literal(line)} Tj T*`),
    'ET',
  ].join('\n');
}

/** An A4 document. The lines are set in a fixed-width face, so padding makes columns. */
export function writePdf(title: string, lines: readonly string[]): Buffer {
  // Spreading a line splits it by code points, so a cut never falls inside a surrogate pair.
  const wrapped = lines
    .flatMap((line) => line.split('\n'))
    .flatMap((line) => chunks([...line], LINE_LENGTH).map((letters) => letters.join('')));
  const pages = chunks(wrapped, LINES_PER_PAGE).map((page) => pageContent(title, page));
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // Objects 1 to 4 are the catalog, the page tree and two fonts. Each page then takes two numbers,
  // 5 and 6 for the first, 7 and 8 for the second, so the order of the list below must not change.
  const pageId = (index: number) => 5 + index * 2;

  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageId(index)} 0 R`).join(' ')}] >>`,
    font('Helvetica-Bold'),
    font('Courier'),
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${pageId(index) + 1} 0 R /Resources << /Font << /Title 3 0 R /Body 4 0 R >> >> >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let body = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [position, object] of objects.entries()) {
    // The offset is taken before the object is appended, so it points at the object's first byte.
    // Entries must be exactly 20 bytes long, hence the padding and the space before the line
    // break.
    index += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${position + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + index + trailer, 'latin1');
}
