import type { LucideIcon } from 'lucide-react-native';
import Clock from 'lucide-react-native/icons/clock';
import Download from 'lucide-react-native/icons/download';
import Upload from 'lucide-react-native/icons/upload';
import { StyleSheet, View } from 'react-native';
import { Profile } from '@/core/profile';
import type { OrderFile } from '@/core/records/file';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';
import { fileDate } from './fileDate';

type Dates = Pick<OrderFile, 'file_upload_date' | 'file_download_date'>;

/** When a file was sent, and when the other side has fetched it. */
export function FilesDownloadDate({ file }: { file: Dates }) {
  const { colors } = useThemeStyles();
  const is12Hours = Profile.timeFormat === '12';
  const { file_upload_date: sent, file_download_date: fetched } = file;
  const sentAt = useTimeText(() => fileDate(sent, is12Hours));
  const fetchedAt = useTimeText(() =>
    fetched ? fileDate(fetched, is12Hours) : translate('FILE_CARD.NOT_YET'),
  );
  return (
    <View style={styles.row}>
      <Moment icon={Upload} color={colors.primary} text={sentAt} />
      <Moment icon={fetched ? Download : Clock} color={colors.warning} text={fetchedAt} />
    </View>
  );
}

function Moment({ icon: Icon, color, text }: { icon: LucideIcon; color: string; text: string }) {
  return (
    <View style={styles.moment}>
      <Icon size={16} strokeWidth={1.5} color={color} />
      <AppText size={12} tone="second">
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
  },
  moment: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
