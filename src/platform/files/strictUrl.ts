/**
 * Escapes what Android's downloads refuse in a link. Links to files may contain blanks, bars and
 * single percent signs, which browsers escape by themselves.
 */
export const strictUrl = (url: string) =>
  url.replace(/%(?![\da-f]{2})|[\s"<>\\^`{|}]/gi, encodeURIComponent);
