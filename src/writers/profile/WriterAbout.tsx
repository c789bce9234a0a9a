import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PublicProfile } from '@/core/records/account';
import type { DirectoryEntry } from '@/core/records/directory';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { Chip } from '../Chip';
import { NoAbout } from './NoAbout';
import { ProfileSection } from './ProfileSection';
import { ReadMore } from './ReadMore';

function Chips({ title, entries }: { title: string; entries?: DirectoryEntry[] }) {
  if (!Array.isArray(entries) || entries.length === 0) return null;
  return (
    <ProfileSection title={title}>
      <View style={styles.chips}>
        {entries.map((entry) => (
          <Chip key={entry.title} title={entry.title} />
        ))}
      </View>
    </ProfileSection>
  );
}

interface WriterAboutProps {
  writer: PublicProfile;
  /** Opens the form in which writers fill in their own profile. */
  edit?: () => void;
}

/** What writers say about themselves, and what they offer. */
export function WriterAbout({ writer, edit }: WriterAboutProps) {
  const { bottom } = useSafeAreaInsets();
  const isAppCut = useRemoteSwitch('app_cut');
  const sheet = useRef<SheetHandle>(null);
  const aboutMe = translate('WRITER.ABOUT_ME');
  const { languages, services } = writer;
  const about = isAppCut ? '' : writer.long_about;

  const isSilent = !about && ![languages, services].some((list) => Array.isArray(list) && list[0]);
  if (isSilent) return <NoAbout edit={edit} />;

  return (
    <>
      {about && (
        <ProfileSection title={aboutMe}>
          <ReadMore
            key={about}
            text={about}
            numberOfLines={2}
            isCustomHandle
            customHandler={() => sheet.current?.present()}
          />
        </ProfileSection>
      )}
      <Chips title={translate('WRITER.LANGUAGES')} entries={languages} />
      <Chips title={translate('WRITER.SERVICES')} entries={services} />
      <AppBottomSheet bottomSheetRef={sheet} snap="90%">
        <BottomSheetScrollView
          contentContainerStyle={[styles.sheet, { paddingBottom: bottom + 16 }]}
        >
          <AppText heading size={16} weight="semibold">
            {aboutMe}
          </AppText>
          <AppText>{about}</AppText>
        </BottomSheetScrollView>
      </AppBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  sheet: { paddingHorizontal: 16, paddingTop: 4, gap: 8 },
});
