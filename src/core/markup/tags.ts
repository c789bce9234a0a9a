import { isElement } from './elements';

/** One tag or the start of a comment. It holds a "<" only in quotes, so a text is read once. */
const TAG =
  /<!(?:--|doctype\b)|<(\/?)([a-z][\w:-]*)((?:\s+[^\s"'<>/=]+(?:\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>`]+))?)*)\s*\/?>/iy;

export interface Tag {
  start: number;
  end: number;
  /** In small letters; empty for a comment. */
  name: string;
  isEnd: boolean;
  attributes: string;
}

/**
 * Whether this is no tag but a comparison, such as "a<b and c>d" or "speed<time and cost>5": the
 * attributes of a tag are not just words in a row.
 */
function isComparison(element: string, attributes: string) {
  if (!attributes || /["']/.test(attributes)) return false;
  const words = attributes.trim().split(/\s+/);
  const loose = words.filter((word) => !word.includes('=')).length;
  return loose > 1 || (loose === words.length && element.length === 1);
}

/** The tag that begins at this place, if it is one. */
function tagAt(text: string, start: number): Tag | undefined {
  TAG.lastIndex = start;
  const [found, slash, name = '', attributes = ''] = TAG.exec(text) ?? [];
  if (found === undefined) return undefined;
  const element = name.toLowerCase();
  if (element && !isElement(element)) return undefined;
  if (isComparison(element, attributes)) return undefined;
  return { start, end: start + found.length, name: element, isEnd: slash === '/', attributes };
}

/** The tags of a text, in their order. */
export function* tagsIn(text: string) {
  for (let start = text.indexOf('<'); start >= 0;) {
    const tag = tagAt(text, start);
    if (tag) yield tag;
    start = text.indexOf('<', tag?.end ?? start + 1);
  }
}

/** Whether a text has tags. A "<" that means "less than" does not count. */
export const isHtml = (text: string) => !tagsIn(text).next().done;

/** Escapes every "<" that begins no tag, and leaves the tags as they are. */
export function escapeLooseSigns(html: string) {
  let plain = '';
  let done = 0;
  const add = (end: number) => {
    plain += html.slice(done, end).replaceAll('<', '&lt;');
    done = end;
  };
  for (const { start, end } of tagsIn(html)) {
    add(start);
    plain += html.slice(start, end);
    done = end;
  }
  add(html.length);
  return plain;
}
