import { parseHtml } from './parseHtml';

const outline = (html: string) =>
  parseHtml(html).map((block) =>
    'imageUri' in block
      ? block.imageUri
      : `${'>'.repeat(block.depth)}${block.marker ?? ''}${block.runs.map((run) => run.text).join('')}`,
  );

test.each([
  ['<p> Satu \n <b> dua</b> &amp; tiga<br> empat </p><p>&nbsp;</p>lima', ['Satu dua & tiga\nempat', 'lima']],
  ['<ol><li><p>A</p><ul><li>B</ul><li>C</ol>', ['>1.A', '>>•B', '>2.C']],
  ['A<script>alert(1)</script><style>p{}</style>B', ['AB']],
  ['A<img src="https://x.id/a.png"><img src="file:///secret">B', ['A', 'https://x.id/a.png', 'B']],
])('%s', (html, expected) => {
  expect(outline(html)).toEqual(expected);
});

test('runs keep their emphasis, and only harmless links', () => {
  const [paragraph] = parseHtml('<a href="https://x.id"><b>A</b></a><a href=" javascript:x()"><i>B</i></a>');
  expect(paragraph).toMatchObject({
    runs: [
      { text: 'A', bold: true, italic: false, href: 'https://x.id' },
      { text: 'B', bold: false, italic: true, href: undefined },
    ],
  });
});
