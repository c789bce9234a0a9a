import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { pickPortrait } from '@/files/pickFiles';
import { Avatar } from '@/ui/avatar/Avatar';
import { Input } from '@/ui/input/Input';
import { useParams } from '@/ui/navigation/routes';
import { useAskBeforeLeaving } from '@/ui/navigation/useAskBeforeLeaving';
import { AppText } from '@/ui/text/AppText';
import { useWork } from '@/ui/useWork';
import { FormPage } from '../FormPage';
import { MemberSince } from './MemberSince';

const MIN = 4;
const MAX = 25;

/** Changes the nickname and the picture by which writers know a customer. */
export default function EditPublicProfile() {
  const { profile } = useParams<'EditPublicProfile'>();
  const [saved, setSaved] = useState(profile.nickname);
  const [nickname, setNickname] = useState(profile.nickname);
  const { isBusy, run } = useWork();
  const { length } = nickname.trim();
  useAskBeforeLeaving(nickname.trim() !== saved);

  const save = () =>
    run(async () => {
      await makeChange({
        send: () => Profile.saveEditsProfile(nickname),
        read: Profile.getOwnProfile,
        isDone: (own) => own.nickname === nickname.trim(),
      });
      appEvents.emit('profileUpdate');
      setSaved(nickname.trim());
    });

  return (
    <FormPage
      button={translate('EDIT_PUBLIC_PROFILE.SAVE_EDITS')}
      isReady={nickname.length >= MIN}
      isBusy={isBusy}
      submit={() => void save()}
    >
      <View style={styles.who}>
        <Avatar size={48} editable pickPhoto={pickPortrait} source={profile.avatar} name={saved} />
        <View style={styles.name}>
          <AppText heading size={16} weight="semibold">
            {saved}
          </AppText>
          <MemberSince date={profile.member_since} />
        </View>
      </View>
      <Input
        value={nickname}
        placeholder="Enter your name"
        changeInput={(text) => setNickname(text.slice(0, MAX))}
        autoCapitalize="none"
        returnKeyType="done"
      />
      {nickname !== '' && (
        <View style={styles.hints}>
          <AppText size={12} tone={length < MIN ? 'danger' : 'second'}>
            {translate(
              length < MIN
                ? 'PROFILE_EDIT.NICKNAME_SHORT_ERROR'
                : 'EDIT_PUBLIC_PROFILE.MAX_SYMBOLS',
            )}
          </AppText>
          {length > 0 && (
            <AppText size={12} tone="second">
              {length} / {MAX}
            </AppText>
          )}
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  who: { padding: 16, paddingBottom: 8, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, gap: 2 },
  hints: {
    marginHorizontal: 16,
    marginTop: 4,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
