import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { useUser } from '@/core/contexts/user';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { uploadPhoto } from '@/files/uploadPhoto';
import { Avatar } from '@/ui/avatar/Avatar';
import { AppText } from '@/ui/text/AppText';
import { WriterBadges } from './WriterBadges';

const SIZE = 48;
/** The badge that changes the picture would hide half of a smaller one. */
const EDITABLE_SIZE = 80;

const lastSeen = (date: string | null | undefined) =>
  `${translate('WRITERS.LAST_SEEN')}: ${Constants.calculateStatusLastSeen(date ?? new Date()) ?? ''}`;

/** Who the writer is. Applicants change their own picture here. */
export function WriterTopSections({ writer }: { writer: PublicProfile }) {
  const { isApplicant, id } = useUser();
  const isEditable = isApplicant && id === writer.id;
  const isOnline = writer.is_online ?? false;
  return (
    <View style={styles.row}>
      <Avatar
        size={isEditable ? EDITABLE_SIZE : SIZE}
        source={writer.avatar}
        name={writer.nickname || String(writer.id)}
        online={isOnline}
        editable={isEditable}
        uploadPhoto={uploadPhoto}
      />
      <View style={styles.texts}>
        <View style={styles.name}>
          <AppText size={16} weight="semibold" lines={1} style={styles.nickname}>
            {writer.nickname}
          </AppText>
          <WriterBadges writer={writer} />
        </View>
        <AppText size={12} tone={isOnline ? 'success' : 'second'}>
          {isOnline ? translate('WRITERS.ONLINE_NOW') : lastSeen(writer.is_online_date_modified)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  nickname: { flexShrink: 1 },
});
