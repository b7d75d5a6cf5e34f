import { Parser } from 'htmlparser2';

export interface HtmlRun {
  text: string;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  href?: string;
}

export interface HtmlParagraph {
  runs: HtmlRun[];
  /** How many lists the paragraph lies in. */
  depth: number;
  /** The bullet or number of a list item's first paragraph. */
  marker?: string;
}

type HtmlBlock = HtmlParagraph | { imageUri: string };

interface OpenTag {
  name: string;
  href?: string;
  itemCount: number;
}

const HIDDEN = /^(script|style|head|title|iframe|object|noscript|template|svg)$/;
const BLOCK = /^(p|div|ul|ol|li|h[1-6]|blockquote|pre|section|article|table|tr|hr)$/;
const BOLD = /^(b|strong|th|h[1-6])$/;
const ITALIC = /^(i|em)$/;
const LIST = /^(ul|ol)$/;
const CELL = /^(td|th)$/;
const SAFE_LINK = /^(https?:|mailto:|tel:|whatsapp:|\/)/i;
const WEB_ADDRESS = /^https?:\/\//i;

/** Reduces an HTML fragment to styled paragraphs and pictures. Scripts and unsafe links are dropped. */
export function parseHtml(html: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  const open: OpenTag[] = [];
  let runs: HtmlRun[] = [];
  let marker: string | undefined;

  const inside = (names: RegExp) => open.some((tag) => names.test(tag.name));
  const lists = () => open.filter((tag) => LIST.test(tag.name));

  function addRun(text: string) {
    if (!text) return;
    runs.push({
      text,
      bold: inside(BOLD),
      italic: inside(ITALIC),
      underline: inside(/^u$/),
      href: open.find((tag) => tag.href)?.href,
    });
  }

  function addText(raw: string) {
    const text = raw.replace(/[ \t\r\n]+/g, ' ');
    const previous = runs.at(-1)?.text ?? ' ';
    addRun(/[ \n]$/.test(previous) ? text.replace(/^ /, '') : text);
  }

  function endParagraph() {
    while (runs.at(-1)?.text.trim() === '') runs.pop();
    const last = runs.at(-1);
    if (!last) return;
    last.text = last.text.trimEnd();
    blocks.push({ runs, depth: lists().length, marker });
    runs = [];
    marker = undefined;
  }

  function nextMarker() {
    const list = lists().at(-1);
    if (list?.name !== 'ol') return '•';
    list.itemCount += 1;
    return `${list.itemCount}.`;
  }

  new Parser({
    onopentag(name, { href = '', src = '' }) {
      if (BLOCK.test(name)) endParagraph();
      const isLink = name === 'a' && SAFE_LINK.test(href.trim());
      open.push({ name, href: isLink ? href.trim() : undefined, itemCount: 0 });
      if (inside(HIDDEN)) return;
      if (name === 'li') marker = nextMarker();
      if (name === 'br') addRun('\n');
      if (CELL.test(name)) addText(' ');
      if (name === 'img' && WEB_ADDRESS.test(src)) {
        endParagraph();
        blocks.push({ imageUri: src });
      }
    },
    ontext(text) {
      if (!inside(HIDDEN)) addText(text);
    },
    onclosetag(name) {
      if (BLOCK.test(name)) endParagraph();
      if (name === 'li') marker = undefined;
      open.pop();
    },
  }).end(html);
  endParagraph();
  return blocks;
}
