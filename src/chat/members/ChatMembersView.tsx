import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { CrmMember } from '@/core/records/chat';
import { MemberCard } from './MemberCard';

/** Who takes part in a chat; the body of a sheet. */
export function ChatMembersView({ membersData }: { membersData?: CrmMember[] }) {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.sheet}>
      <AppText heading size={20} weight="semibold" style={styles.title}>
        {translate('CHAT_GENERAL.CHAT_MEMBERS')}:
      </AppText>
      {membersData ? (
        <BottomSheetScrollView contentContainerStyle={styles.list}>
          {membersData.map((member) => (
            <MemberCard key={member.id} member={member} navigated={Keyboard.dismiss} />
          ))}
        </BottomSheetScrollView>
      ) : (
        <ActivityIndicator
          accessibilityLabel="Loading"
          color={colors.primary}
          style={styles.loading}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { paddingHorizontal: 16, paddingBottom: 12 },
  list: { paddingHorizontal: 16, paddingBottom: 24, gap: 8 },
  loading: { flex: 1 },
});
