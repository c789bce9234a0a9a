import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import type { CrmMember } from '@/core/records/chat';
import { translate } from '@/core/texts';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { MemberCard } from './MemberCard';

interface MemberListProps {
  /** Nothing while they are loading. */
  membersData?: CrmMember[];
  /** Adds a button that closes the sheet. */
  close?: () => void;
}

/** Who takes part in a chat; the body of a sheet. */
export function MemberList({ membersData, close }: MemberListProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={styles.sheet}>
      <View style={[styles.head, close && baseStyles.borderBottomUI6]}>
        <AppText heading size={20} weight="semibold" style={styles.title}>
          {translate('CHAT_GENERAL.CHAT_MEMBERS')}:
        </AppText>
        {close && <SquareButton icon={svgList.closeGrave} label="Close" pressed={close} />}
      </View>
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
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 8 },
  title: { flex: 1 },
  list: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24, gap: 8 },
  loading: { flex: 1 },
});
