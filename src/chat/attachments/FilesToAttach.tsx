import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ExistingFile } from '@/core/files/listedFile';
import { Orders } from '@/core/orders';
import type { OrderFile } from '@/core/records/file';
import { translate } from '@/core/texts';
import { FileCard } from '@/files/card/FileCard';
import { Button } from '@/ui/button/Button';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface FilesToAttachProps {
  /** The order's id. */
  id: number;
  /** Lets the user pick new files in place of these. */
  uploadFiles: () => unknown;
  atachFiles: (files: ExistingFile[]) => void;
}

/** Files of the order to attach once more, and the button to pick new ones. */
export function FilesToAttach({ id, uploadFiles, atachFiles }: FilesToAttachProps) {
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const files = useRecord(() => Orders.getAllFiles(id));
  const [chosen, setChosen] = useState<OrderFile[]>([]);

  const toggle = (file: OrderFile) =>
    setChosen((known) => {
      const others = known.filter((each) => each.id !== file.id);
      return others.length < known.length ? others : [...known, file];
    });
  const drop = ({ id: gone }: OrderFile) => {
    const isLeft = (file: OrderFile) => file.id !== gone;
    files.change(({ objects }) => ({ objects: objects.filter(isLeft) }));
    setChosen((known) => known.filter(isLeft));
  };
  const attach = () => atachFiles(chosen.map((file) => ({ ...file, existed_file: true })));

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <AppText heading size={16} weight="semibold" style={styles.title}>
          Recent files:
        </AppText>
        <Button
          size={32}
          color="neutral9"
          icon="upload"
          txt={translate('FILES_LIST.UPLOAD_FROM_DEVICE')}
          disabled={chosen.length > 0}
          pressed={uploadFiles}
          extraStyles={styles.upload}
        />
      </View>
      <View style={styles.list}>
        <RecordFrame of={files} failed="The files could not be loaded">
          {({ objects }) => (
            <BottomSheetFlatList
              data={objects}
              extraData={chosen}
              keyExtractor={(file: OrderFile) => String(file.id)}
              renderItem={({ item: file }: { item: OrderFile }) => (
                <FileCard
                  file={file}
                  type={file.file_type === 'CUSTOMER_FILE' ? 'customer' : 'executor'}
                  newActions
                  autoDownload={false}
                  multiSelect={false}
                  allFiles
                  selectFiles={chosen}
                  onToggle={toggle}
                  fileDeleted={drop}
                />
              )}
              ListEmptyComponent={
                <AppText tone="second" center style={styles.empty}>
                  {translate('NO_FILES')}
                </AppText>
              }
              contentContainerStyle={styles.rows}
            />
          )}
        </RecordFrame>
      </View>
      <View style={[styles.foot, baseStyles.borderTopUI6, { paddingBottom: 12 + bottom }]}>
        <Button
          size={48}
          color="primary"
          txt={`Attach ${chosen.length} file(s)`}
          disabled={chosen.length === 0}
          pressed={attach}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  title: { flexShrink: 1 },
  upload: { width: 'auto' },
  list: { flex: 1 },
  rows: { gap: 8, paddingBottom: 16 },
  empty: { padding: 32 },
  foot: { paddingHorizontal: 16, paddingTop: 12 },
});
