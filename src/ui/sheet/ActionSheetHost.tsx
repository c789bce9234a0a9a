import { useEffect, useState } from 'react';
import { type ActionSheetRequest, actionSheets } from './actionSheet';
import { OptionSheet } from './OptionSheet';

/** Draws the sheets that `actionSheet` asks for; the root of the app holds one. */
export function ActionSheetHost() {
  const [request, setRequest] = useState<ActionSheetRequest | null>(null);
  useEffect(() => actionSheets.subscribe(setRequest), []);
  return request && <OptionSheet {...request} />;
}
