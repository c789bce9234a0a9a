import { parseDocument } from 'htmlparser2';
import { safeAddress } from './safeAddress';

export interface Marks {
  bold?: true;
  italic?: true;
  underline?: true;
  strike?: true;
  href?: string;
}

export interface Run extends Marks {
  text: string;
}

export interface Block {
  runs: Run[];
  /** 1 to 6, as in h1 to h6. */
  heading?: number;
  /** What stands before the first line of a list item. */
  marker?: string;
  /** How many lists and quotes the block stands in. */
  depth: number;
  /** Whether the block keeps a distance to the one above. */
  apart: boolean;
}

type Node = ReturnType<typeof parseDocument>['children'][number];

interface Place {
  marks: Marks;
  depth: number;
  heading?: number;
  preformatted?: boolean;
  list?: { ordered: boolean; count: number };
}

const marksOf: Record<string, Marks> = {
  b: { bold: true },
  strong: { bold: true },
  th: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underline: true },
  ins: { underline: true },
  s: { strike: true },
  strike: { strike: true },
  del: { strike: true },
};

const ASIDE = new Set(
  'head title style script noscript template iframe object svg math textarea select'.split(' '),
);
const APART = new Set('p h1 h2 h3 h4 h5 h6 ul ol blockquote pre table hr'.split(' '));
const LINES = new Set(
  'div li tr dt dd section article header footer main address figure figcaption'.split(' '),
);
const CELLS = new Set(['td', 'th']);
const CELL_SPACE = '\u2003';

/** Formatted text as blocks to draw one below the other. What is no text of its own is left out. */
export function htmlBlocks(html: string): Block[] {
  const blocks: Block[] = [];
  let open: Block | undefined;
  let apart = false;
  let marker: string | undefined;

  const close = () => {
    if (open) blocks.push(open);
    open = undefined;
  };

  const add = (text: string, { marks, depth, heading, preformatted }: Place) => {
    let added = preformatted ? text : text.replace(/[ \t\r\n\f]+/g, ' ');
    const before = open?.runs.at(-1)?.text ?? '\n';
    if (!preformatted && /[ \n]$/.test(before)) added = added.replace(/^ /, '');
    if (!added) return;
    open ??= { runs: [], heading, marker, depth, apart: apart && blocks.length > 0 };
    open.runs.push({ ...marks, text: added });
    apart = false;
    marker = undefined;
  };

  const visit = (node: Node, place: Place) => {
    if (node.type === 'text') return add(node.data, place);
    if (!('name' in node) || !('attribs' in node) || ASIDE.has(node.name)) return;
    const { name, attribs, children } = node;

    if (name === 'br') return add('\n', { ...place, preformatted: true });
    if (name === 'img') return add(attribs.alt ?? '', place);

    const startsBlock = APART.has(name) || LINES.has(name);
    const distant = APART.has(name) && !place.list;
    if (startsBlock) close();
    if (distant) apart = true;
    if (name === 'li') marker = nextMarker(place.list);
    if (CELLS.has(name) && open) add(CELL_SPACE, { ...place, preformatted: true });

    const inside = placeInside(name, attribs, place);
    for (const child of children) visit(child, inside);

    if (startsBlock) close();
    if (distant) apart = true;
  };

  const hasTag = /<[^>]+>/.test(html);
  const start: Place = { marks: {}, depth: 0, preformatted: !hasTag };
  for (const node of parseDocument(html).children) visit(node, start);
  close();
  return blocks.map(withoutLastBreak);
}

function placeInside(name: string, attribs: Record<string, string>, place: Place): Place {
  const marks = { ...place.marks, ...(Object.hasOwn(marksOf, name) && marksOf[name]) };
  if (name === 'a') marks.href = safeAddress(attribs.href);
  const inside = { ...place, marks };
  if (/^h[1-6]$/.test(name)) inside.heading = Number(name[1]);
  if (name === 'pre') inside.preformatted = true;
  if (name === 'blockquote') inside.depth += 1;
  if (name === 'ul' || name === 'ol') {
    inside.depth += 1;
    inside.list = { ordered: name === 'ol', count: Number(attribs.start ?? 1) - 1 || 0 };
  }
  return inside;
}

function nextMarker(list: Place['list']) {
  if (!list?.ordered) return '•';
  list.count += 1;
  return `${list.count}.`;
}

/** A break at the end of a block starts no new line; alone it is an empty one. */
function withoutLastBreak(block: Block): Block {
  const last = block.runs.at(-1);
  if (!last) return block;
  const text = last.text.replace(/ +$/, '').replace(/\n$/, '');
  return { ...block, runs: [...block.runs.slice(0, -1), { ...last, text }] };
}
