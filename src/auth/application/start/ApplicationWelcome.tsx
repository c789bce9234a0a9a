import { ScrollView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { DottedList } from './DottedList';
import { StartBar } from './StartBar';

/** What Quorvel offers its writers and asks of them, and the way to begin. */
export function ApplicationWelcome({
  createApplication,
}: {
  createApplication: () => Promise<void>;
}) {
  const { baseStyles } = useThemeStyles();
  const isAppCut = useRemoteSwitch('app_cut');
  return (
    <View style={[styles.page, baseStyles.background]}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.card, baseStyles.bgUI7]}>
          <AppText heading size={18} weight="semibold">
            {translate('APPLICATION.WELCOME_TO_QUORVEL')}!
          </AppText>
          <AppText tone="second">
            {translate('APPLICATION.ENJOY_THE_BENEFITS')}{' '}
            {translate(isIOS ? 'APPLICATION.JOBS' : 'APPLICATION.ORDERS')}{' '}
            {translate('APPLICATION.WITH_YOUR_PRICE_TEXT')}.
          </AppText>
          <DottedList
            title="APPLICATION.BEFORE_YOU_START"
            items={[
              'APPLICATION.NATIVE_SPEAKERS_ONLY',
              'APPLICATION.WRITING_EXPERIENCE',
              'APPLICATION.ACADEMIC_DEGREE',
              'APPLICATION.ONLINE_AVAILABILITY',
              'APPLICATION.NO_PLAGIARISM',
            ]}
          />
          <DottedList
            title="APPLICATION.TO_APPLY_FOR_POSITION"
            items={[
              'APPLICATION.ID_AND_CONTACTS',
              'APPLICATION.ACADEMIC_DEGREE_VERIFY',
              'APPLICATION.WORK_EXPIRIENCE',
              'APPLICATION.LANGUAGE_AND_WRITING',
            ]}
          />
        </View>
      </ScrollView>
      {!isAppCut && <StartBar start={createApplication} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16 },
  card: { padding: 16, gap: 16, borderRadius: 12 },
});
