import type { ComponentType } from 'react';
import { Animations } from './animations';
import { Avatars } from './avatars';
import { Buttons } from './buttons';
import { Colors } from './colors';
import { FlashMessages } from './flashMessages';
import {
  Filters,
  FilterSheetActivity,
  FilterSheetOwnHeight,
  FilterSheetSingle,
  FilterSheetSubject,
  FilterSheetSubjects,
  FilterSheetWriters,
  SortSheet,
  SortSheetShort,
} from './filters';
import { Gates } from './gates';
import { Icons } from './icons';
import { Illustrations } from './illustrations';
import { Inputs } from './inputs';
import { Marks } from './marks';
import { Navigation } from './navigation';
import { pickerPages } from './pickers';
import { RichText } from './richText';
import { SearchPage } from './search';
import { SheetByContent, SheetBySnap, SheetDetached, SheetOfOptions } from './sheets';
import { SocialButtons } from './socialButtons';

/** The gallery's pages, by the name that `npm run gallery -- NAME` takes. */
export const pages: Record<string, ComponentType> = {
  animations: Animations,
  avatars: Avatars,
  buttons: Buttons,
  colors: Colors,
  filters: Filters,
  filtersActivity: FilterSheetActivity,
  filtersOwnHeight: FilterSheetOwnHeight,
  filtersSingle: FilterSheetSingle,
  filtersSort: SortSheet,
  filtersSortShort: SortSheetShort,
  filtersSubject: FilterSheetSubject,
  filtersSubjects: FilterSheetSubjects,
  filtersWriters: FilterSheetWriters,
  flashMessages: FlashMessages,
  gates: Gates,
  icons: Icons,
  illustrations: Illustrations,
  inputs: Inputs,
  marks: Marks,
  navigation: Navigation,
  ...pickerPages,
  richText: RichText,
  search: SearchPage,
  sheetByContent: SheetByContent,
  sheetBySnap: SheetBySnap,
  sheetDetached: SheetDetached,
  sheetOfOptions: SheetOfOptions,
  socialButtons: SocialButtons,
};
