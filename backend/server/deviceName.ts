const PROGRAMS = [
  [/Quorvel/, 'Quorvel app'],
  [/Edg\//, 'Edge'],
  [/Firefox\//, 'Firefox'],
  [/Chrome\//, 'Chrome'],
  [/Safari\//, 'Safari'],
] as const;
const SYSTEMS = [
  [/iPhone|iOS/, 'iPhone'],
  [/iPad/, 'iPad'],
  [/Android/, 'Android'],
  [/Windows/, 'Windows'],
  [/Mac OS/, 'Mac'],
  [/Linux/, 'Linux'],
] as const;

/** What its user would call the device that a request came from, such as "Chrome on Linux". */
export function deviceName(userAgent = ''): string {
  const known = (names: typeof PROGRAMS | typeof SYSTEMS) =>
    names.find(([sign]) => sign.test(userAgent))?.[1];
  return [known(PROGRAMS), known(SYSTEMS)].filter(Boolean).join(' on ') || 'Unknown device';
}
