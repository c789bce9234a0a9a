import { FlatList, StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import type { WebSession } from '@/core/records/session';
import { deleteRecord } from '@/core/saving/deleteRecord';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { saveBeforeLogout } from '../saveBeforeLogout';
import { signOutBy } from '../signOutBy';
import { SessionCard } from './SessionCard';

/** The devices on which the account is signed in. Each can be signed out from here. */
export default function WebSessions() {
  const { baseStyles } = useThemeStyles();
  const sessions = useRecord(Auth.getAllSession);
  const { isBusy, run } = useWork();

  const end = ({ session_key, current }: WebSession) =>
    run(async () => {
      const send = () => Auth.postEndSession(session_key);
      if (current) return (await saveBeforeLogout()) && signOutBy(send);
      await deleteRecord(send, async () =>
        (await Auth.getAllSession()).some((session) => session.session_key === session_key),
      );
      await sessions.load();
    });
  const endAll = () =>
    run(async () => (await saveBeforeLogout()) && signOutBy(Auth.logOutAllSession));

  if (!sessions.record) {
    return <RecordFrame of={sessions} failed="Your sessions could not be loaded" />;
  }
  return (
    <>
      <FlatList
        style={baseStyles.background}
        contentContainerStyle={styles.page}
        data={sessions.record}
        keyExtractor={({ session_key }) => session_key}
        refreshControl={<ListRefresh refresh={sessions.load} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <AppText heading size={16} weight="semibold">
              {translate('WEB_SESSION.DEVICES')}:
            </AppText>
            <ReadFirstButton
              size={32}
              color="neutral7"
              txt={translate('WEB_SESSION.LOG_OUT_ALL_DEVICESS')}
              pressed={() => void endAll()}
              extraStyles={styles.all}
            />
          </View>
        }
        ListEmptyComponent={
          <AppText tone="second" center style={styles.none}>
            No devices are signed in. Pull down to look again.
          </AppText>
        }
        renderItem={({ item }) => (
          <SessionCard
            session={item}
            press={() =>
              chooseAction([
                {
                  text: translate('SECURITY.LOG_OUT'),
                  choose: () => end(item),
                  destructive: true,
                },
              ])
            }
          />
        )}
      />
      <LoadingOverlay shown={isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  head: {
    padding: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  all: { width: 'auto', paddingHorizontal: 16, borderRadius: 16 },
  none: { padding: 32 },
});
