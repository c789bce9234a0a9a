import { Parser } from 'htmlparser2';
import {
  BLOCKS,
  HIDDEN,
  INLINE,
  NEW_LINE,
  TABLE_PARTS,
  EMPTY,
  words,
} from '@/core/markup/elements';
import { escapeLooseSigns } from '@/core/markup/tags';
import { safeAddress } from './safeAddress';

const keptElements = [BLOCKS, NEW_LINE, INLINE, TABLE_PARTS];

const PLAIN_ATTRIBUTES = words(
  'align alt bgcolor border cellpadding cellspacing class color colspan dir face height lang ' +
    'rowspan size span start title type valign value width',
);
const PICTURE = /^(https?:|data:image\/(png|jpe?g|gif|webp);)/i;

/** Properties that shape a text. None of them moves it over its surroundings or loads anything. */
const TEXT_STYLE = words(
  'color background-color direction font font-family font-size font-style font-variant font-weight ' +
    'letter-spacing line-height list-style-type margin margin-top margin-right margin-bottom ' +
    'margin-left padding padding-top padding-right padding-bottom padding-left text-align ' +
    'text-decoration text-decoration-line text-indent text-transform vertical-align white-space',
);
const STYLE_VALUE = /^(?!.*-\d)[\w\s#%.,!'"-]+(\([\d\s.,%/]+\))?$/;

const escaped = (text: string) =>
  text
    .replace(/&/g, '&amp;')
    .replace(/</g, '&lt;')
    .replace(/>/g, '&gt;')
    .replace(/"/g, '&quot;')
    .replace(/\u00a0/g, '&nbsp;');

function safeStyle(style: string) {
  return style
    .split(';')
    .filter((declaration) => {
      const [property = '', value = ''] = declaration.split(/:(.*)/s);
      return TEXT_STYLE.has(property.trim().toLowerCase()) && STYLE_VALUE.test(value.trim());
    })
    .join(';');
}

function safeValue(attribute: string, value: string) {
  if (PLAIN_ATTRIBUTES.has(attribute)) return value;
  if (attribute === 'style') return safeStyle(value) || undefined;
  if (attribute === 'href') return safeAddress(value);
  if (attribute === 'src' && PICTURE.test(value)) return value;
  return undefined;
}

/**
 * The same formatted text without anything that could run or cover the page; only pictures are
 * still loaded. It is built from known harmless parts, because a browser could read the original
 * in another way than this parser.
 */
export function cleanHtml(html: string) {
  let clean = '';
  let hidden = 0;
  const isKept = (name: string) => !hidden && keptElements.some((names) => names.has(name));

  const parser = new Parser({
    onopentag(name, attributes) {
      if (HIDDEN.has(name)) hidden += 1;
      if (!isKept(name)) return;
      clean += `<${name}`;
      for (const [attribute, value] of Object.entries(attributes)) {
        const safe = safeValue(attribute, value);
        if (safe !== undefined) clean += ` ${attribute}="${escaped(safe)}"`;
      }
      clean += '>';
    },
    ontext(text) {
      if (!hidden) clean += escaped(text);
    },
    onclosetag(name) {
      if (isKept(name) && !EMPTY.has(name)) clean += `</${name}>`;
      if (HIDDEN.has(name)) hidden -= 1;
    },
  });
  parser.end(escapeLooseSigns(html));
  return clean;
}
