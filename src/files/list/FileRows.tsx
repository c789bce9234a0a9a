import { StyleSheet, View } from 'react-native';
import { FileUpload } from '@/core/files/FileUpload';
import { fileIdentity, lastPicked, type ListedFile } from '@/core/files/listedFile';
import type { FileListActions } from '@/core/records/file';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { PagedList, type PagedRows } from '@/ui/lists/PagedList';
import { FileCard, type FileCardProps } from '../card/FileCard';
import { storedFile } from '../useUploads';
import type { FileListLook } from './fileListLook';
import { FilesUploadButton } from './FilesUploadButton';
import { FormFiles } from './FormFiles';
import { NoFiles } from './NoFiles';
import { SELECTION_BAR_HEIGHT, SelectionBar } from './SelectionBar';
import { useFileSelection } from './useFileSelection';
import { useSelectButton } from './useSelectButton';

type CardCalls = Pick<FileCardProps, 'localDeleteFunction' | 'fileDeleted'>;

interface FileRowsProps extends CardCalls {
  look: FileListLook;
  /** Nothing until they are known. */
  files?: ListedFile[];
  actions?: FileListActions;
  /** The list holds only what is uploaded through it. */
  isLocal?: boolean;
  /** The files are those of an order. */
  hasOrder: boolean;
  /** Nothing while there is no place for files yet. */
  upload?: () => unknown;
  /** How the server's list is read. */
  pages?: Omit<PagedRows<never>, 'rows'>;
}

const FAILED = 'The files could not be loaded';

const NO_PAGES = { pager: { load: async () => undefined } };

/** The server's record of a listed file; nothing before it has arrived there. */
function recordOf(file: ListedFile) {
  if (file instanceof FileUpload) return storedFile(file);
  return 'id' in file ? file : undefined;
}

/** A list of files with all that can be done in it, wherever they come from. */
export function FileRows({
  files,
  actions,
  isLocal = false,
  hasOrder,
  upload,
  pages = NO_PAGES,
  fileDeleted = () => undefined,
  localDeleteFunction,
  look,
}: FileRowsProps) {
  const { type, listHeader, newForm, isDetails, newActions } = look;
  const { showUpload = true, multiSelect = true } = look;
  const place = { type, actions, newActions };
  const records = files?.map(recordOf).filter((record) => record !== undefined) ?? [];
  const hasFiles = files !== undefined && files.length > 0;
  const selection = useFileSelection(place, records, fileDeleted);
  const { selectMode, turnSelectMode, selectFile, isChosen, chosen } = selection;
  useSelectButton(multiSelect && hasFiles, selectMode, turnSelectMode);

  const rows = files?.map((file) => ({ id: fileIdentity(file), file }));

  const isOffered = showUpload && (isLocal || actions?.is_upload === true);
  const isOfferedBelow = look.isForm || isOffered || (showUpload && actions?.can_upload === true);
  const uploadButton = upload && (listHeader ? isOfferedBelow : isOffered) && (
    <FilesUploadButton
      openFiles={upload}
      newForm={newForm}
      noInfo={look.noInfo}
      orderFormStep={look.orderFormStep && listHeader !== undefined}
      isDetails={isDetails}
    />
  );
  const empty = look.showEmpty !== false && (
    <NoFiles awaitsWriter={hasOrder && !look.isOver && type !== 'temporary'} />
  );

  const list = { ...pages, rows };
  const header = listHeader && (
    <>
      {listHeader}
      {uploadButton}
    </>
  );
  const row = ({ id, file }: NonNullable<typeof rows>[number]) => (
    <View key={id} style={styles.row}>
      <FileCard
        file={file}
        {...place}
        {...{ fileDeleted, localDeleteFunction }}
        {...{ selectMode, newForm, multiSelect }}
        showNew={look.showNew}
        showTypes={look.showTypes}
        turnSelectMode={multiSelect ? turnSelectMode : undefined}
        selectFile={multiSelect ? selectFile : undefined}
        selected={isChosen(recordOf(file))}
      />
    </View>
  );

  if (newForm) {
    const top = header ?? uploadButton;
    return <FormFiles list={list} failed={FAILED} header={top} renderRow={row} />;
  }
  return (
    <View style={styles.list}>
      {!listHeader && uploadButton}
      <PagedList
        style={undefined}
        contentContainerStyle={{
          paddingTop: isDetails ? 8 : 0,
          paddingBottom: chosen.length > 0 ? SELECTION_BAR_HEIGHT + 16 : 32,
        }}
        list={list}
        inSight={lastPicked(files)}
        failed={FAILED}
        ListHeaderComponent={header}
        renderItem={({ item }) => row(item)}
        ListEmptyComponent={empty || null}
      />
      {upload && isDetails && isOffered && chosen.length === 0 && (
        <FadedFoot>
          <Button
            size={48}
            color="primary"
            icon="upload"
            txt={translate('FILES_LIST.UPLOAD_FILE')}
            pressed={upload}
          />
        </FadedFoot>
      )}
      {look.showBottomBoard !== false && hasFiles && (
        <SelectionBar
          isVisible={chosen.length > 0}
          canDelete={actions?.is_delete === true}
          isBusy={selection.isBusy}
          filesDelete={() => void selection.remove()}
          filesShare={() => void selection.share()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { marginTop: 8 },
});
