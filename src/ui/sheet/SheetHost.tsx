import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { Fragment, type ReactNode, useState, useSyncExternalStore } from 'react';
import { ValueSubject } from '@/core/live/subject';

interface HostedSheet {
  key: string;
  drawn: ReactNode;
  dismiss: () => void;
}

const sheets = new ValueSubject<readonly HostedSheet[]>([]);

/** Has a sheet drawn above all pages, until the returned function is called. */
export function hostSheet(sheet: HostedSheet) {
  sheets.next([...sheets.value, sheet]);
  return () => sheets.next(sheets.value.filter((other) => other !== sheet));
}

export function dismissSheets() {
  for (const { dismiss } of sheets.value) dismiss();
}

/** Draws all sheets; the root of the app holds one. Their library first runs when one opens. */
export function SheetHost() {
  const hosted = useSyncExternalStore(
    (changed) => sheets.subscribe(changed),
    () => sheets.value,
  );
  const [isUsed, setUsed] = useState(false);
  if (hosted.length > 0 && !isUsed) setUsed(true);
  if (!isUsed) return null;
  return (
    <BottomSheetModalProvider>
      {hosted.map(({ key, drawn }) => (
        <Fragment key={key}>{drawn}</Fragment>
      ))}
    </BottomSheetModalProvider>
  );
}
