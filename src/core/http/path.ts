/**
 * Builds the path of a request; each value stays within its own segment, whatever it holds.
 * Dots alone would climb to another endpoint, encoded or not.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  const segments = values.map((value) => {
    if (/^\.{0,2}$/.test(String(value))) throw new Error('A part of the request path is missing');
    return encodeURIComponent(value);
  });
  return String.raw({ raw: texts }, ...segments);
}
