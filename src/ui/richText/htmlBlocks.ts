import { Parser } from 'htmlparser2';
import { BLOCKS, HIDDEN, NEW_LINE } from '@/core/markup/elements';
import { isHtml, escapeLooseSigns } from '@/core/markup/tags';
import { safeAddress } from './safeAddress';

export interface Marks {
  bold?: true;
  italic?: true;
  underline?: true;
  strike?: true;
  href?: string;
}

export interface Block {
  runs: { text: string; marks: Marks }[];
  /** 1 to 6, as in h1 to h6. */
  heading?: number;
  /** What stands before the first line of a list item. */
  marker?: string;
  /** How many lists and quotes the block stands in. */
  depth: number;
  /** Whether the block keeps a distance to the one above. */
  apart: boolean;
}

/** What an element tells of the text inside it. */
interface Place {
  marks: Marks;
  depth: number;
  heading?: number;
  hidden?: boolean;
  preformatted?: boolean;
  list?: { ordered: boolean; count: number };
}

const marksOf = new Map<string, Marks>([
  ...['b', 'strong', 'th'].map((name) => [name, { bold: true }] as const),
  ...['i', 'em', 'cite'].map((name) => [name, { italic: true }] as const),
  ...['u', 'ins'].map((name) => [name, { underline: true }] as const),
  ...['s', 'strike', 'del'].map((name) => [name, { strike: true }] as const),
]);

const CELL_SPACE = '\u2003';

/** Formatted text as blocks to draw one below the other, without what is not for reading. */
export function htmlBlocks(html: string): Block[] {
  const blocks: Block[] = [];
  const places: Place[] = [{ marks: {}, depth: 0, preformatted: !isHtml(html) }];
  let open: Block | undefined;
  let apart = false;
  let marker: string | undefined;

  const placeNow = () => places.at(-1) as Place;

  const add = (text: string, preformatted = placeNow().preformatted) => {
    const { marks, depth, heading, hidden } = placeNow();
    const last = open?.runs.at(-1);
    let added = preformatted ? text : text.replace(/[ \t\r\n\f]+/g, ' ');
    if (!preformatted && /[ \n]$/.test(last?.text ?? ' ')) added = added.replace(/^ /, '');
    if (!added || hidden) return;
    if (last?.marks === marks) {
      last.text += added;
      return;
    }
    open ??= { runs: [], heading, marker, depth, apart: apart && blocks.length > 0 };
    open.runs.push({ text: added, marks });
    apart = false;
    marker = undefined;
  };

  const breakBlock = (name: string) => {
    if (!BLOCKS.has(name) && !NEW_LINE.has(name)) return;
    if (open) blocks.push(open);
    open = undefined;
    // A list inside a list item follows it without a gap.
    if (BLOCKS.has(name) && !placeNow().list) apart = true;
  };

  const parser = new Parser({
    onopentag(name, attributes) {
      breakBlock(name);
      if (name === 'li') marker = nextMarker(placeNow().list);
      if (name === 'br') add('\n', true);
      if (name === 'img') add(attributes.alt ?? '');
      if ((name === 'td' || name === 'th') && open) add(CELL_SPACE, true);
      places.push(placeInside(name, attributes, placeNow()));
    },
    ontext: (text) => add(text),
    onclosetag(name) {
      places.pop();
      breakBlock(name);
    },
  });
  parser.end(escapeLooseSigns(html));
  breakBlock('div');
  return blocks.map(withoutLastBreak);
}

function placeInside(name: string, attributes: Record<string, string>, outside: Place): Place {
  const place = { ...outside };
  const marks = marksOf.get(name);
  if (marks) place.marks = { ...place.marks, ...marks };
  if (name === 'a') place.marks = { ...place.marks, href: safeAddress(attributes.href) };
  if (/^h[1-6]$/.test(name)) place.heading = Number(name[1]);
  if (name === 'pre') place.preformatted = true;
  if (HIDDEN.has(name)) place.hidden = true;
  if (name === 'blockquote' || name === 'ul' || name === 'ol') place.depth += 1;
  if (name === 'ul' || name === 'ol') {
    place.list = { ordered: name === 'ol', count: (Number(attributes.start) || 1) - 1 };
  }
  return place;
}

function nextMarker(list: Place['list']) {
  if (!list?.ordered) return '•';
  list.count += 1;
  return `${list.count}.`;
}

/** Drops a break at a block's end, where it starts no new line. Alone it makes an empty line. */
function withoutLastBreak(block: Block): Block {
  const last = block.runs.at(-1);
  if (!last) return block;
  const text = last.text.replace(/ +$/, '').replace(/\n$/, '');
  return { ...block, runs: [...block.runs.slice(0, -1), { ...last, text }] };
}
