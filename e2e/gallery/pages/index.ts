import type { ComponentType } from 'react';
import { Animations } from './animations';
import { Avatars } from './avatars';
import { Buttons } from './buttons';
import { Colors } from './colors';
import { FlashMessages } from './flashMessages';
import { Gates } from './gates';
import { Icons } from './icons';
import { Illustrations } from './illustrations';
import { Inputs } from './inputs';
import { Marks } from './marks';
import { Navigation } from './navigation';
import { SearchPage } from './search';
import { SheetByContent, SheetBySnap, SheetDetached, SheetOfOptions } from './sheets';

/** The gallery's pages, by the name that `npm run gallery -- NAME` takes. */
export const pages: Record<string, ComponentType> = {
  animations: Animations,
  avatars: Avatars,
  buttons: Buttons,
  colors: Colors,
  flashMessages: FlashMessages,
  gates: Gates,
  icons: Icons,
  illustrations: Illustrations,
  inputs: Inputs,
  marks: Marks,
  navigation: Navigation,
  search: SearchPage,
  sheetByContent: SheetByContent,
  sheetBySnap: SheetBySnap,
  sheetDetached: SheetDetached,
  sheetOfOptions: SheetOfOptions,
};
