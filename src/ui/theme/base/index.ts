import type { Palette } from '../palette';
import { themedSheet } from '../themedSheet';
import { atoms } from './atoms';
import { avatars } from './avatars';
import { badges } from './badges';
import { buttons } from './buttons';
import { cards } from './cards';
import { chat } from './chat';
import { columns } from './columns';
import { controls } from './controls';
import { dividers } from './dividers';
import { inputParts } from './inputParts';
import { inputs } from './inputs';
import { layout } from './layout';
import { progress } from './progress';
import { selection } from './selection';
import { statuses } from './statuses';
import { tabs } from './tabs';
import { texts } from './texts';

const build = (colors: Palette) => ({
  ...atoms(colors),
  ...avatars(colors),
  ...badges(colors),
  ...buttons(colors),
  ...cards(colors),
  ...chat(colors),
  ...columns(colors),
  ...controls(colors),
  ...dividers(colors),
  ...inputParts(colors),
  ...inputs(colors),
  ...layout(colors),
  ...progress(colors),
  ...selection(colors),
  ...statuses(colors),
  ...tabs(colors),
  ...texts(colors),
});

// An interface, so that a misspelt name is reported against `BaseStyles` and not a page of types.
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface BaseStyles extends ReturnType<typeof build> {}

export const baseStyle: (dark: boolean) => BaseStyles = themedSheet(build);
