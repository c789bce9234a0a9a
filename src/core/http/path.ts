/**
 * Builds the path of a request; each value stays within its own segment, whatever it holds.
 * Dots alone would climb to another endpoint, encoded or not, and a missing id would be asked for
 * by the name of nothing.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  const segments = values.map((value: string | number | null | undefined) => {
    if (/^(\.{0,2}|undefined|null|NaN)$/.test(String(value))) {
      throw new Error('A part of the request path is missing');
    }
    return encodeURIComponent(String(value));
  });
  return String.raw({ raw: texts }, ...segments);
}
