/**
 * Builds the path of a request with its values encoded. Throws for a missing value, and for one of
 * dots alone, which would lead to another endpoint.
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
