import type { ColorValue } from 'react-native';

/** How letters are written on a colour: white ones cannot be read where it is bright. */
export function toneOn(fill?: ColorValue) {
  const parts = typeof fill === 'string' && fill.startsWith('#') ? (fill.match(/\w\w/g) ?? []) : [];
  const [red = 0, green = 0, blue = 0] = parts.map((part) => parseInt(part, 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue > 128 ? 'onBright' : 'white';
}
