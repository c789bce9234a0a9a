import type { ComponentProps, Ref } from 'react';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { SelectorComponent } from './SelectorComponent';

interface SelectorSheetProps extends Omit<ComponentProps<typeof SelectorComponent>, 'close'> {
  sheet: { readonly current: SheetHandle | null } & Ref<SheetHandle>;
  snap?: number | string;
}

/** The sheet in which an entry of the directory is picked; each opening starts anew. */
export function SelectorSheet({ sheet, snap = '87%', ...selector }: SelectorSheetProps) {
  return (
    <AppBottomSheet bottomSheetRef={sheet} snap={snap}>
      <SelectorComponent {...selector} close={() => sheet.current?.dismiss()} />
    </AppBottomSheet>
  );
}
