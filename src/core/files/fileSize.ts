const UNITS = ['bytes', 'kB', 'MB', 'GB', 'TB', 'PB'];

/** The size of a file as people read it, such as "1.5 kB". */
export function fileSize(bytes: unknown, decimals = 1) {
  const size = Number(bytes);
  if (!Number.isFinite(size) || size === 0) return '0 MB';
  const power = Math.floor(Math.log2(size) / 10);
  return `${(size / 1024 ** power).toFixed(decimals)} ${UNITS[power]}`;
}
