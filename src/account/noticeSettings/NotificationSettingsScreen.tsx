import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useValue } from '@/core/live/useValue';
import { Profile } from '@/core/profile';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { useThemeStyles } from '@/ui/theme';
import { channels } from './channels';
import { ChannelSection } from './ChannelSection';
import { noticeGroups } from './NoticeGroups';

/** A contact may have been confirmed outside the app since the account was read last. */
async function readContacts() {
  await Profile.getUserAccount();
  return { phone: Profile.isConfirmPhone ?? false, email: Profile.isConfirmEmail ?? false };
}

/** Lets the user choose what to be notified of, and through which channels. */
export default function NotificationSettingsScreen() {
  const { baseStyles } = useThemeStyles();
  const [settings] = useState(noticeGroups);
  const groups = useValue(settings.shown);
  const confirmed = useRecord(
    async () => {
      const [contacts] = await Promise.all([readContacts(), settings.read()]);
      return contacts;
    },
    { reloadOn: ['account'] },
  );
  return (
    <RecordFrame of={confirmed} failed="Your notification settings could not be loaded">
      {(contacts) => (
        <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
          {channels.map((channel) => (
            <ChannelSection
              key={channel.field}
              channel={channel}
              groups={groups}
              isOpen={!channel.needs || contacts[channel.needs]}
              change={(id, isOn) => settings.change(id, channel.field, isOn)}
            />
          ))}
        </ScrollView>
      )}
    </RecordFrame>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24, gap: 32 } });
