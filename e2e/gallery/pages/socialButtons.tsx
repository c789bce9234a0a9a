import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppleLogo, FacebookLogo, GoogleLogo } from '@/auth/social/logos';
import { SocialButtons } from '@/auth/social/SocialButtons';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { Sample } from '../Sample';

export function SocialButtonsPage() {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  return (
    <>
      <Sample title="Logos">
        <View style={styles.logos}>
          <GoogleLogo />
          <FacebookLogo />
          <AppleLogo />
        </View>
      </Sample>
      <Sample title="Under a form">
        <SocialButtons />
      </Sample>
      <Sample title="On the welcome screen">
        <SocialButtons forSignUp />
      </Sample>
      <AppBottomSheet bottomSheetRef={sheet} snap={230}>
        <SocialButtons forSignUp isInSheet />
      </AppBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  logos: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    gap: 24,
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'white',
  },
});
