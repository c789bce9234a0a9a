/**
 * A link as Android's downloads take it. Servers may leave blanks, bars and per cent signs in the
 * names of files; a browser mends those by itself.
 */
export const strictUrl = (url: string) =>
  url.replace(/%(?![\da-f]{2})|[\s"<>\\^`{|}]/gi, encodeURIComponent);
