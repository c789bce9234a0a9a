import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/texts';
import { FileCard, fileIdentity, type ListedFile } from '@/files/card/FileCard';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { useParams } from '@/ui/navigation/routes';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { useThemeStyles } from '@/ui/theme';
import { SectionHeader } from './SectionHeader';
import { useSection } from './useSection';

/** A section that is proven with files: what it asks for, and what was handed in. */
export default function ApplicationSectionScreen() {
  const { sectionKey, sectionTitle } = useParams<'ApplicationSectionScreen'>();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { baseStyles } = useThemeStyles();
  const { section, uploads, isLoading, load, upload, dismiss, sendAgain, drop } =
    useSection(sectionKey);

  useLayoutEffect(() => navigation.setOptions({ title: sectionTitle }), [navigation, sectionTitle]);

  if (isLoading) return <ScreenLoading />;
  return (
    <FlatList<ListedFile>
      style={baseStyles.background}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
      data={[...uploads, ...(section?.assets ?? [])]}
      keyExtractor={(file) => String(fileIdentity(file))}
      ListHeaderComponent={
        <SectionHeader
          sectionKey={sectionKey}
          title={sectionTitle}
          state={section?.state}
          upload={() => void upload()}
        />
      }
      ListEmptyComponent={
        section ? null : (
          <NotLoaded title={translate('APPLICATION.SECTION_NOT_LOADED')} retry={load} />
        )
      }
      renderItem={({ item }) => (
        <View style={styles.row}>
          <FileCard
            file={item}
            type="application"
            newActions
            autoDownload={false}
            fileDeleted={drop}
            localDeleteFunction={dismiss}
            sendAgain={sendAgain}
          />
        </View>
      )}
      refreshControl={<ListRefresh refresh={load} />}
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1 }, row: { marginTop: 8 } });
