export const words = (list: string) => new Set(list.split(' '));

/** Elements whose content is no text to read: it is left out with them. */
export const HIDDEN = words(
  'script style head title template noscript iframe frameset object embed applet svg math ' +
    'textarea select button datalist audio video canvas map xmp plaintext noembed noframes',
);

/** Elements with a margin above and below. */
export const BLOCKS = words('p h1 h2 h3 h4 h5 h6 ul ol dl blockquote pre table hr');

/** Elements that start on a new line. */
export const NEW_LINE = words(
  'div li tr dt dd caption center section article header footer main aside nav address figure ' +
    'figcaption',
);

/** Elements that stand inside a line. */
export const INLINE = words(
  'a b strong i em u ins s strike del sub sup small big code kbd samp tt var cite dfn abbr q mark ' +
    'time span font bdi bdo ruby rt rp br wbr img',
);

export const TABLE_PARTS = words('thead tbody tfoot th td colgroup col');

/** Elements without content. */
export const EMPTY = words('br hr img wbr col');

/** Further elements that texts from elsewhere may hold; only their content is shown. */
const OTHERS = words(
  'html body form label fieldset legend option details summary dialog menu dir main nobr acronym ' +
    'blink marquee listing strike basefont input param source track base link meta area frame image',
);

const ELEMENTS = [HIDDEN, BLOCKS, NEW_LINE, INLINE, TABLE_PARTS, OTHERS];

/** Office programs add elements of their own, with a colon or a hyphen in their names. */
export const isElement = (name: string) =>
  /[:-]/.test(name) || ELEMENTS.some((names) => names.has(name));
