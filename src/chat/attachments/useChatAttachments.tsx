import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { showFlash } from '@/core/failures/flash';
import { FileUpload } from '@/core/files/FileUpload';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import {
  type ExistingFile,
  type FileIdentity,
  fileIdentity,
  type ListedFile,
} from '@/core/files/listedFile';
import type { PickedFile } from '@/core/files/pickedFile';
import { uploadTargets } from '@/core/files/uploadTarget';
import type { CrmChat } from '@/core/records/chat';
import { FileUploadFacade } from '@/files/FileUploadFacade';
import { MOST_FILES } from '@/files/mayAttach';
import { storedFile } from '@/files/useUploads';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { FilesToAttach } from './FilesToAttach';
import { useAreSent } from './useAreSent';

const TOO_MANY = 'You can upload up to 10 files at a time';

type FilesAction =
  { type: 'ADD_FILES'; payload: ListedFile[] } | { type: 'DELETE_FILES'; payload: FileIdentity };

interface ChatAttachmentsOptions {
  chatId?: number;
  /** An interview has none, and takes no files. */
  orderId?: number;
  crmChat?: CrmChat | null;
  /** What goes with the next message. */
  files?: readonly ListedFile[] | null;
  dispatch: (action: FilesAction) => void;
  /** The files of the order can be attached once more. */
  offersOrderFiles?: boolean;
  sheetHeight?: number | string;
}

/** The server's id of a file, if it has one. It keeps the same file from being attached twice. */
const serverId = (file: ListedFile) =>
  file instanceof FileUpload ? storedFile(file)?.id : 'id' in file && file.id;

/** Files for the next message of a chat: new ones from the phone, or those of the order. */
export function useChatAttachments({
  chatId,
  orderId,
  crmChat,
  files,
  dispatch,
  offersOrderFiles = crmChat?.order_file_exists ?? false,
  sheetHeight = '63%',
}: ChatAttachmentsOptions) {
  const { isCustomer } = useUser();
  const sheet = useRef<SheetHandle>(null);
  const isOpen = useRef(false);
  const held = files ?? [];
  const place = orderId ?? crmChat?.order_id ?? undefined;

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Files over the limit are not uploaded at all. */
  const mayTake = (picked: PickedFile[]) => {
    if (!isOpen.current) return false;
    const most = crmChat?.files_config?.max_files_number_in_message ?? MOST_FILES;
    if (held.length + picked.length <= most) return true;
    showFlash(TOO_MANY, 'warning');
    return false;
  };

  const pick = async () => {
    if (place === undefined) return;
    const target = uploadTargets[isCustomer ? 'customerFiles' : 'writerFiles'](place);
    const facade = new FileUploadFacade({ ...target, chat_id: chatId });
    facade.afterOpenFileCallback = mayTake;
    const uploads = await facade.showDialog();
    if (uploads.length === 0) return;
    dispatch({ type: 'ADD_FILES', payload: uploads });
    sheet.current?.dismiss();
  };

  const attachAgain = (chosen: ExistingFile[]) => {
    const known = held.map(serverId);
    const added = chosen.filter(({ id }) => !known.includes(id));
    if (added.length > 0) dispatch({ type: 'ADD_FILES', payload: added });
    sheet.current?.dismiss();
  };

  return {
    /** For the attach button. */
    attach() {
      Keyboard.dismiss();
      if (offersOrderFiles && place !== undefined) sheet.current?.present();
      else void pick();
    },

    /** Takes a file off the next message and stops its upload. */
    remove(identity: FileIdentity) {
      const removed = held.find((file) => fileIdentity(file) === identity);
      if (removed instanceof FileUpload) {
        removed.cancel();
        FileUploaderService.remove([removed]);
      }
      dispatch({ type: 'DELETE_FILES', payload: identity });
    },

    /** All files have been uploaded, so the message can be sent. */
    areSent: useAreSent(held),

    sheet: (
      <AppBottomSheet bottomSheetRef={sheet} snap={sheetHeight}>
        {place !== undefined && (
          <FilesToAttach id={place} uploadFiles={pick} atachFiles={attachAgain} />
        )}
      </AppBottomSheet>
    ),
  };
}
