import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { clockFormat } from '@/core/profile/accountDate';
import type { CrmChat } from '@/core/records/chat';
import { translate } from '@/core/texts';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface EmptyChatProps {
  /** The history has been read. */
  isReady: boolean;
  crmChat?: CrmChat | null;
}

const closedOn = (date: string) =>
  `${translate('CHAT_GENERAL.CHAT_WAS_CLOSED')} ${dayjs(date).format(`YYYY-MM-DD ${clockFormat()}`)}`;

/** Stands in the place of messages while there are none. */
export function EmptyChat({ isReady, crmChat }: EmptyChatProps) {
  const { baseStyles } = useThemeStyles();
  if (!isReady) return <ScreenLoading />;
  const isClosed = crmChat?.status === 'CLOSED';
  return (
    <View style={styles.page}>
      <View style={[styles.box, baseStyles.bgUI6]}>
        <AppText size={isClosed ? 14 : 12} center>
          {isClosed ? closedOn(crmChat.modify_date) : translate('CHAT_GENERAL.SEND_MESSAGE_START')}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  box: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 10 },
});
