import { ActionSheetIOS } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { ValueSubject } from '@/core/live/subject';
import { translate } from '@/core/texts';
import { colorScheme } from '@/platform/device/appState';

export interface ActionSheetRequest {
  options: string[];
  cancelIndex: number;
  choose: (index: number) => void;
}

/** The sheet of options that is asked for; drawn by `ActionSheetHost`. */
export const actionSheets = new ValueSubject<ActionSheetRequest | null>(null);

/**
 * Shows a short list of options and reports the index of the chosen one. Leaving the sheet without
 * a choice reports the cancel option, or nothing when the list has none.
 */
export function actionSheet(
  options: string[],
  callback: (index: number) => void,
  destructiveButtonIndex?: number,
  message?: string,
) {
  const cancelIndex = options.indexOf(translate('CANCEL'));
  if (!isIOS) {
    actionSheets.next({ options, cancelIndex, choose: callback });
    return;
  }
  ActionSheetIOS.showActionSheetWithOptions(
    {
      options,
      cancelButtonIndex: cancelIndex,
      destructiveButtonIndex,
      message,
      userInterfaceStyle: colorScheme(),
    },
    callback,
  );
}
