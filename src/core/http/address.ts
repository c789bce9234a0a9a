type QueryValue = unknown;

/** Query parameters; those without a value are left out. */
export type QueryParams = Record<string, QueryValue>;

/** The full address of a path below `base`. A list becomes one parameter for each entry. */
export function addressOf(base: string, path: string, params: QueryParams = {}) {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    for (const entry of Array.isArray(value) ? value : [value]) {
      if (entry !== undefined && entry !== null) query.append(name, asText(entry));
    }
  }
  const text = query.toString();
  if (!text) return base + path;
  return `${base}${path}${path.includes('?') ? '&' : '?'}${text}`;
}

function asText(value: unknown) {
  if (value instanceof Date) return value.toISOString();
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
