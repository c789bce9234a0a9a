import { themedStyles } from '../themedStyles';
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

// The groups that the first screens use come first, because names are looked up in this order.
const groups = [
  atoms,
  texts,
  layout,
  badges,
  cards,
  tabs,
  buttons,
  dividers,
  columns,
  controls,
  inputs,
  inputParts,
  selection,
  statuses,
  avatars,
  chat,
  progress,
] as const;

/** The properties of all groups together. */
type Together<Group> = (Group extends unknown ? (group: Group) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never;

// An interface, so that a misspelt name is reported against `BaseStyles` and not a page of types.
export interface BaseStyles extends Together<ReturnType<(typeof groups)[number]>> {}

export const baseStyle = themedStyles<BaseStyles>(...groups);
