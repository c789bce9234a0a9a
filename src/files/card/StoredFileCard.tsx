import X from 'lucide-react-native/icons/x';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { OrderFile } from '@/core/records/file';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { canDelete, type FilePlace } from '../local/fileRights';
import { FileButton } from './FileButton';
import { FileCardFrame, type FileCardLook } from './FileCardFrame';
import { FileFacts } from './FileFacts';
import { FileMenu } from './FileMenu';
import { FileProgress } from './FileProgress';
import { FilesDownloadDate } from './FilesDownloadDate';
import type { FileMark } from './FilesIcon';
import type { FileAction } from './FilesPopover';
import { useStoredFile } from './useStoredFile';

export interface StoredFileCardProps {
  file: OrderFile;
  place: FilePlace;
  look: FileCardLook;
  fileDeleted?: (file: OrderFile) => void;
  /** Takes the file out of the caller's list and leaves it on the server. */
  deleteLocally?: () => void;
  showNew?: boolean;
  autoDownload?: boolean;
  /** The file is one of several to choose from: a tap chooses it. */
  choice?: { isChosen: boolean; toggle: () => void };
  selectMode?: boolean;
  turnSelectMode?: (on: boolean) => void;
  selectFile?: (file: OrderFile) => void;
  selected?: boolean;
  multiSelect?: boolean;
}

/** A file that the server has. */
export function StoredFileCard({
  file,
  place,
  look,
  fileDeleted,
  deleteLocally,
  showNew,
  autoDownload = true,
  choice,
  selectMode,
  turnSelectMode,
  selectFile,
  selected = false,
  multiSelect = true,
}: StoredFileCardProps) {
  const { colors } = useThemeStyles();
  const { isCustomer, isWriter } = useUser();
  const stored = useStoredFile(file, place, autoDownload && !choice);
  const { isThere, percent, isLeaving, isGone } = stored;
  const isArriving = percent !== null;
  const mayDelete = canDelete(file, place) && !isLeaving && !isGone;
  const isSelecting = selectMode && isThere && selectFile !== undefined;
  const name = file.file_name ?? 'File';

  // Opening a file of the other side counts as downloading it, as on the server.
  const isOthers = (place.type === 'executor' ? isCustomer : isWriter) && isThere;
  const fetched = file.file_download_date ?? (isOthers ? stored.seenAt : undefined) ?? null;

  const remove = async () => {
    if (deleteLocally) deleteLocally();
    else if (await stored.remove()) fileDeleted?.(file);
  };
  const act = (action: FileAction) => {
    if (action === 'share') void stored.share();
    if (action === 'delete') void remove();
    if (action !== 'select') return;
    turnSelectMode?.(true);
    selectFile?.(file);
  };
  const press = () => {
    if (choice) choice.toggle();
    else if (isSelecting) selectFile(file);
    else void stored.open();
  };

  return (
    <FileMenu
      act={act}
      canDelete={mayDelete || deleteLocally !== undefined}
      multiSelect={multiSelect && turnSelectMode !== undefined && selectFile !== undefined}
    >
      {(showMenu) => (
        <FileCardFrame
          look={look}
          mark={markOf(isGone, isArriving, isThere)}
          name={isGone ? '' : name}
          isNew={showNew && file.new && !stored.seenAt}
          isChosen={choice?.isChosen ?? (isSelecting ? selected : undefined)}
          onPress={isGone && !choice ? undefined : press}
          // Without a listener a long press would count as a tap, and download the file.
          onLongPress={selectMode ? undefined : () => isThere && showMenu()}
          remove={deleteLocally || mayDelete ? () => void remove() : undefined}
          start={isSelecting && <Checkbox boxType="square" disabled isSelected={selected} />}
          end={
            <>
              {isLeaving && (
                <ActivityIndicator
                  accessibilityLabel={`Deleting ${name}`}
                  color={colors.ui2}
                  style={styles.end}
                />
              )}
              {deleteLocally && (
                <FileButton icon={X} name={`Remove ${name}`} press={deleteLocally} />
              )}
              {choice && (
                <View style={styles.choice}>
                  <Checkbox disabled isSelected={choice.isChosen} />
                </View>
              )}
            </>
          }
          foot={
            !look.is_chat && <FilesDownloadDate file={{ ...file, file_download_date: fetched }} />
          }
        >
          {isGone && (
            <AppText tone="second" center>
              This file was deleted from order
            </AppText>
          )}
          {isArriving && <FileProgress name={name} percent={percent} is_chat={look.is_chat} />}
          {!isArriving && !isGone && (
            <FileFacts file={file} type={place.type} is_chat={look.is_chat} />
          )}
        </FileCardFrame>
      )}
    </FileMenu>
  );
}

function markOf(isGone: boolean, isArriving: boolean, isThere: boolean): FileMark {
  if (isArriving) return 'busy';
  if (isGone) return 'deleted';
  return isThere ? 'kept' : 'missing';
}

const styles = StyleSheet.create({
  end: { width: 44, height: 44 },
  choice: { marginEnd: 12 },
});
