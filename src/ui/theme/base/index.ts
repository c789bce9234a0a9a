import type { Palette } from '../palette';
import { themedSheet } from '../themedSheet';
import { atoms } from './atoms';

const build = (colors: Palette) => ({
  ...atoms(colors),
});

// An interface, so that a misspelt name is reported against `BaseStyles` and not a page of types.
export interface BaseStyles extends ReturnType<typeof build> {}

export const baseStyle: (dark: boolean) => BaseStyles = themedSheet(build);
