import type { ComponentType } from 'react';
import { Animations } from './animations';
import { Avatars } from './avatars';
import { Buttons } from './buttons';
import { ChatParts, ChatScreens } from './chat';
import { chatAsides } from './chatAsides';
import { Colors } from './colors';
import { Consent } from './consent';
import { DocumentCards, FileCards } from './files';
import { filterSheets } from './filterSheets';
import { FlashMessages } from './flashMessages';
import { Gates } from './gates';
import { Icons } from './icons';
import { Illustrations } from './illustrations';
import { Inputs } from './inputs';
import { Lists } from './lists';
import { Marks } from './marks';
import { MoneyParts } from './money';
import { Navigation } from './navigation';
import { OrderFormParts } from './orderForm';
import { OrderParts } from './orders';
import { pickerPages } from './pickers';
import { RichText } from './richText';
import { SearchPage } from './search';
import { SheetDetached, SheetOfOptions } from './sheets';
import { SocialButtonsPage } from './socialButtons';
import { BidCards, hireSheets, WriterCards } from './writers';

/** The pages of each board, by the names that `npm run gallery -- NAME` takes. */
export const boards: Record<string, Record<string, ComponentType>> = {
  basics: {
    colors: Colors,
    icons: Icons,
    navigation: Navigation,
  },
  controls: {
    buttons: Buttons,
    inputs: Inputs,
    marks: Marks,
    avatars: Avatars,
  },
  lists: {
    lists: Lists,
    orders: OrderParts,
    money: MoneyParts,
    search: SearchPage,
    illustrations: Illustrations,
  },
  files: {
    fileCards: FileCards,
    documentCards: DocumentCards,
  },
  chat: {
    chatScreens: ChatScreens,
    chatParts: ChatParts,
  },
  chatAsides,
  writers: {
    bidCards: BidCards,
    writerCards: WriterCards,
    ...hireSheets,
  },
  sheets: {
    ...filterSheets,
    sheetDetached: SheetDetached,
    sheetOfOptions: SheetOfOptions,
  },
  pickers: {
    ...pickerPages,
    orderForm: OrderFormParts,
    richText: RichText,
  },
  /** Drawn on a narrow phone with large letters. */
  narrow: {
    narrowButtons: Buttons,
    narrowMarks: Marks,
    narrowNavigation: Navigation,
    narrowOrders: OrderParts,
    narrowBids: BidCards,
    narrowForm: OrderFormParts,
    narrowMoney: MoneyParts,
  },
  scenes: {
    flashMessages: FlashMessages,
    socialButtons: SocialButtonsPage,
    consent: Consent,
    gates: Gates,
    animations: Animations,
  },
};
