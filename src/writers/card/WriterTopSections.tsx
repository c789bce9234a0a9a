import { StyleSheet, Text, View } from 'react-native';
import { Constants } from '@/core/constants';
import { useUser } from '@/core/contexts/user';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { uploadPhoto } from '@/files/uploadPhoto';
import { Avatar } from '@/ui/avatar/Avatar';
import { useThemeStyles } from '@/ui/theme';
import { WriterBadges } from './WriterBadges';

const SIZE = 48;
/** The badge that changes the picture would hide half of a smaller one. */
const EDITABLE_SIZE = 80;

const lastSeen = (date: string | null | undefined) =>
  `${translate('WRITERS.LAST_SEEN')}: ${Constants.calculateStatusLastSeen(date ?? new Date()) ?? ''}`;

/** Who the writer is. Applicants change their own picture here. */
export function WriterTopSections({ writer }: { writer: PublicProfile }) {
  const { txtStyles } = useThemeStyles();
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
          <Text
            numberOfLines={1}
            style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, styles.nickname]}
          >
            {writer.nickname}
          </Text>
          <WriterBadges writer={writer} />
        </View>
        <Text style={[txtStyles.fs12Regular, isOnline ? txtStyles.txtGreen : txtStyles.txtUI2]}>
          {isOnline ? translate('WRITERS.ONLINE_NOW') : lastSeen(writer.is_online_date_modified)}
        </Text>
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
