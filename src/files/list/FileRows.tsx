import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { FileListActions, OrderFile } from '@/core/records/file';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import {
  FileCard,
  type FileCardProps,
  fileIdentity,
  type ListedFile,
} from '../card/FileCard';
import { FileQueueObject } from '../FileQueueObject';
import { storedFile } from '../useUploads';
import { FilesBottomBoard } from './FilesBottomBoard';
import { FilesUploadButton } from './FilesUploadButton';
import { NoFiles } from './NoFiles';
import type { FileListLook } from './OrderDraftFiles';
import { useFileSelection } from './useFileSelection';
import { useSelectButton } from './useSelectButton';

type CardCalls = Pick<FileCardProps, 'sendAgain' | 'localDeleteFunction' | 'fileDeleted'>;

interface FileRowsProps extends FileListLook, CardCalls {
  files: ListedFile[];
  actions?: FileListActions;
  /** The list holds only what is uploaded through it. */
  isLocal?: boolean;
  /** The files are those of an order. */
  hasOrder: boolean;
  /** Nothing while there is no place for files yet. */
  upload?: () => unknown;

  isRead: boolean;
  hasFailed?: boolean;
  isLoadingMore?: boolean;
  load?: () => Promise<unknown>;
  loadMore?: () => Promise<unknown>;
}

/** The server's record of a listed file, or none. */
const recordOf = (file: ListedFile) => {
  if (file instanceof FileQueueObject) return storedFile(file) ?? [];
  return 'id' in file ? file : [];
};

/** A list of files with all that can be done in it, wherever they come from. */
export function FileRows({
  files,
  actions,
  isLocal = false,
  hasOrder,
  upload,
  isRead,
  hasFailed = false,
  isLoadingMore = false,
  load = async () => undefined,
  loadMore,
  fileDeleted = () => undefined,
  sendAgain,
  localDeleteFunction,
  type,
  listHeader,
  showUpload = true,
  endShowUpload = true,
  isForm = false,
  isDetails,
  orderFormStep,
  noInfo,
  newForm,
  showEmpty = true,
  showNew,
  showTypes,
  newActions,
  multiSelect = true,
  showBottomBoard = true,
  extraBottom,
}: FileRowsProps) {
  const place = { type, actions, newActions };
  const records: OrderFile[] = files.flatMap(recordOf);
  const selection = useFileSelection(place, records, fileDeleted);
  const { selectMode, turnSelectMode, selectFile, isChosen, chosen } = selection;
  useSelectButton(multiSelect && files.length > 0, selectMode, turnSelectMode);

  const isOffered = showUpload && (isLocal || actions?.is_upload === true);
  const isOfferedBelow =
    isForm || (endShowUpload && (isOffered || (showUpload && actions?.can_upload === true)));
  const uploadButton = upload && (listHeader ? isOfferedBelow : isOffered) && (
    <FilesUploadButton
      openFiles={upload}
      newForm={newForm}
      noInfo={noInfo}
      orderFormStep={orderFormStep && listHeader !== undefined}
      isDetails={isDetails && !listHeader}
      isCovered={chosen.length > 0}
    />
  );
  const empty = showEmpty && !newForm && (
    <NoFiles awaitsWriter={hasOrder && type !== 'temporary'} />
  );

  return (
    <View style={styles.list}>
      {!listHeader && uploadButton}
      <FlatList<ListedFile>
        contentContainerStyle={styles.content}
        data={files}
        keyExtractor={(file) => String(fileIdentity(file))}
        initialNumToRender={20}
        ListHeaderComponent={
          listHeader ? (
            <>
              {listHeader}
              {uploadButton}
            </>
          ) : null
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <FileCard
              file={item}
              {...place}
              {...{ fileDeleted, sendAgain, localDeleteFunction }}
              {...{ selectMode, newForm, showNew, showTypes, multiSelect }}
              turnSelectMode={multiSelect ? turnSelectMode : undefined}
              selectFile={multiSelect ? selectFile : undefined}
              selected={[recordOf(item)].flat().some(({ id }) => isChosen(id))}
            />
          </View>
        )}
        ListEmptyComponent={
          <NoRows hasFailed={hasFailed} isRead={isRead} load={load}>
            {empty}
          </NoRows>
        }
        ListFooterComponent={isLoadingMore ? <FooterLoader /> : null}
        onEndReached={() => void loadMore?.()}
        onEndReachedThreshold={0.5}
        refreshControl={<ListRefresh refresh={load} />}
      />
      {showBottomBoard && !newForm && files.length > 0 && (
        <FilesBottomBoard
          isVisible={chosen.length > 0}
          canDelete={actions?.is_delete === true}
          extraBottom={extraBottom}
          isBusy={selection.isBusy}
          filesDelete={() => void selection.remove()}
          filesShare={() => void selection.share()}
        />
      )}
    </View>
  );
}

interface NoRowsProps {
  isRead: boolean;
  hasFailed: boolean;
  load: () => unknown;
  children: ReactNode;
}

function NoRows({ isRead, hasFailed, load, children }: NoRowsProps) {
  if (hasFailed) return <NotLoaded title="The files could not be loaded" retry={load} />;
  return isRead ? children : <ScreenLoading />;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 16 },
  row: { marginTop: 8 },
});
