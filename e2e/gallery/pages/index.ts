import type { ComponentType } from 'react';
import { FlashMessages } from './flashMessages';
import { Icons } from './icons';
import { Illustrations } from './illustrations';

/** The gallery's pages, by the name that `npm run gallery -- NAME` takes. */
export const pages: Record<string, ComponentType> = {
  flashMessages: FlashMessages,
  icons: Icons,
  illustrations: Illustrations,
};
