import { StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import type { CrmMember } from '@/core/records/chat';
import { Avatar } from '@/ui/avatar/Avatar';
import { Pressable } from '@/ui/button/Pressable';
import { dismissSheets } from '@/ui/sheet/SheetHost';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface MemberCardProps {
  member: CrmMember;
  /** Runs just before the member's profile opens. */
  navigated?: () => void;
}

/** Somebody who takes part in a chat; a writer's card opens the profile. */
export function MemberCard({ member, navigated }: MemberCardProps) {
  const { baseStyles } = useThemeStyles();
  const { id, nickname, role, avatar, is_online } = member;

  const open = () => {
    dismissSheets();
    if (role !== 'Writer' || id === Auth.currentUserValue?.id) return;
    navigated?.();
    navigate('WriterChatScreen', { id, fromList: true });
  };

  return (
    <Pressable accessibilityRole="button" onPress={open} style={[styles.card, baseStyles.bgUI8]}>
      <Avatar source={avatar} name={String(id)} size={48} online={is_online} />
      <View style={styles.texts}>
        <AppText size={18} weight="semibold" lines={1}>
          {nickname}
        </AppText>
        <AppText tone="second">
          {`${role} `}
          {role !== 'Admin' && (
            <AppText tone="second" weight="semibold">
              #{id}
            </AppText>
          )}
        </AppText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  texts: { flex: 1 },
});
