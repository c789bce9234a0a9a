import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { PaymentAccount } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { FilesBottomBoard } from '@/files/papers/FilesBottomBoard';
import { type Paper, paperKey, PaperRow } from '@/files/papers/PaperRow';
import { UploadButton } from '@/files/papers/UploadButton';
import { usePaperChoice } from '@/files/papers/usePaperChoice';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { useThemeStyles } from '@/ui/theme';
import { AccountHeader } from './AccountHeader';
import { SelectButton } from './SelectButton';
import { useVerificationFiles } from './useVerificationFiles';

/** Shows what proves an account, and takes more of it. */
export function UnverifiedPaymentAccount({ account }: { account: PaymentAccount }) {
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const { files, actions, uploads, upload, dismiss, drop, ...list } = useVerificationFiles(
    account.id,
  );
  const place = { type: 'pk', actions } as const;
  const { selection, setSelecting, ...choice } = usePaperChoice(place, drop);

  const rows: Paper[] = [...uploads, ...files];
  const hasRows = rows.length > 0;
  const isSelecting = selection.chosen !== null;
  const canUpload = actions?.is_upload || actions?.can_upload;

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () =>
          hasRows && <SelectButton isOn={isSelecting} press={() => setSelecting(!isSelecting)} />,
      }),
    [navigation, hasRows, isSelecting, setSelecting],
  );

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <FlatList<Paper>
        contentContainerStyle={styles.list}
        data={rows}
        keyExtractor={paperKey}
        ListHeaderComponent={
          <View style={styles.header}>
            <AccountHeader account={account} />
            {canUpload && <UploadButton upload={() => void upload()} />}
          </View>
        }
        ListEmptyComponent={<NoFiles {...list} />}
        renderItem={({ item }) => (
          <PaperRow
            {...place}
            paper={item}
            selection={selection}
            fileDeleted={drop}
            dismiss={dismiss}
          />
        )}
        ListFooterComponent={list.isLoadingMore ? <FooterLoader /> : null}
        onEndReached={() => void list.loadMore()}
        onEndReachedThreshold={0.5}
        refreshControl={<ListRefresh refresh={list.load} />}
      />
      {selection.chosen && selection.chosen.length > 0 && (
        <FilesBottomBoard
          canDelete={actions?.is_delete === true}
          isBusy={choice.isBusy}
          filesDelete={() => void choice.remove()}
          filesShare={() => void choice.share()}
        />
      )}
    </View>
  );
}

interface NoFilesProps {
  isRead: boolean;
  hasFailed: boolean;
  load: () => unknown;
}

function NoFiles({ isRead, hasFailed, load }: NoFilesProps) {
  const { txtStyles } = useThemeStyles();
  if (hasFailed) return <NotLoaded title="The documents could not be loaded" retry={load} />;
  if (!isRead) return <ScreenLoading />;
  return (
    <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter, styles.empty]}>
      {translate('NO_FILES')}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flexGrow: 1, paddingBottom: 16 },
  header: { marginBottom: 8 },
  empty: { padding: 24 },
});
