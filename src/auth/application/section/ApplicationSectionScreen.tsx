import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fileIdentity, lastPicked } from '@/core/files/listedFile';
import { translate } from '@/core/texts';
import { FileCard } from '@/files/card/FileCard';
import { PagedList } from '@/ui/lists/PagedList';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { SectionHeader } from './SectionHeader';
import { useSection } from './useSection';

/** A section that is proven with files: what it asks for, and what was handed in. */
export default function ApplicationSectionScreen() {
  const { sectionKey, sectionTitle } = useParams<'ApplicationSectionScreen'>();
  const { bottom } = useSafeAreaInsets();
  const { section, files, failure, load, upload, dismiss, drop } = useSection(sectionKey);
  const rows = files?.map((file) => ({ id: fileIdentity(file), file }));

  useTitle(sectionTitle);

  return (
    <PagedList
      list={{ rows, failure, pager: { load } }}
      inSight={lastPicked(files)}
      failed={translate('APPLICATION.SECTION_NOT_LOADED')}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
      ListHeaderComponent={
        <SectionHeader
          sectionKey={sectionKey}
          title={sectionTitle}
          state={section?.state}
          upload={() => void upload()}
        />
      }
      ListEmptyComponent={null}
      renderItem={({ item: { id, file } }) => (
        <View key={id} style={styles.row}>
          <FileCard
            file={file}
            type="application"
            newActions
            autoDownload={false}
            fileDeleted={drop}
            localDeleteFunction={dismiss}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ row: { marginTop: 8 } });
