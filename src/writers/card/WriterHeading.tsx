import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { lastSeen } from '@/core/profile/lastSeen';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { pickPortrait } from '@/files/pickFiles';
import { Avatar } from '@/ui/avatar/Avatar';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { WriterBadges } from './WriterBadges';

/** Large enough for the badge that changes the picture. */
const EDITABLE_SIZE = 80;

interface WriterHeadingProps {
  writer: PublicProfile;
  avatarSize: number;
  showStar: boolean;
  pressed?: () => void;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/** Who the writer is. Applicants change their own picture here. */
export function WriterHeading({
  writer,
  avatarSize,
  showStar,
  pressed,
  children,
}: WriterHeadingProps) {
  const { isApplicant, id } = useUser();
  const isEditable = isApplicant && id === writer.id;
  const isOnline = writer.is_online ?? false;
  const who = (
    <>
      {/* Rows are reused for other writers. Without a key, the avatar keeps its first picture. */}
      <Avatar
        key={writer.id}
        size={isEditable ? EDITABLE_SIZE : avatarSize}
        source={writer.avatar}
        name={writer.nickname || String(writer.id)}
        online={isOnline}
        editable={isEditable}
        pickPhoto={pickPortrait}
      />
      <View style={styles.texts}>
        <View style={styles.name}>
          <AppText size={16} weight="semibold" lines={2} style={styles.nickname}>
            {writer.nickname}
          </AppText>
          <WriterBadges writer={writer} showStar={showStar} />
        </View>
        <AppText size={12} tone={isOnline ? 'success' : 'second'}>
          {isOnline ? translate('WRITERS.ONLINE_NOW') : lastSeen(writer.is_online_date_modified)}
        </AppText>
      </View>
    </>
  );
  return (
    <View style={styles.row}>
      {pressed ? (
        <Pressable accessibilityRole="link" onPress={pressed} style={styles.who}>
          {who}
        </Pressable>
      ) : (
        <View style={styles.who}>{who}</View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  // Badges that find no room beside the nickname go below it.
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  nickname: { flexShrink: 1 },
});
