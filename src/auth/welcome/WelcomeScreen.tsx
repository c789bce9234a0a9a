import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logged } from '@/core/log';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { logScreenView } from '@/platform/measuring/analytics';
import { useThemeStyles } from '@/ui/theme';
import { GuestWelcomeButtons } from './GuestWelcomeButtons';
import { OnboardingSlides } from './OnboardingSlides';
import { WelcomeButtons } from './WelcomeButtons';

/** The taller of the two blocks of buttons; the slides stay in place when they change. */
const BUTTONS_HEIGHT = 272;
/** A slide's texts and the dots under it. */
const TEXTS_HEIGHT = 178;
const LARGEST_PICTURE = 312;
const SMALLEST_PICTURE = 96;
const SIDE = 16;
/** Keeps the buttons from spanning the whole screen of a tablet. */
const WIDEST_BUTTONS = 480;

/** The first thing that somebody sees who is not signed in. */
export function WelcomeScreen() {
  const { baseStyles } = useThemeStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isNewFlow = useFeatureIsOn('new_signup_flow');
  const isAppCut = useRemoteSwitch('app_cut');

  useEffect(() => {
    logScreenView('Welcome', 'WelcomeScreen').catch(logged('Report a screen'));
  }, []);

  const buttonsHeight = Math.max(BUTTONS_HEIGHT, (height - top - bottom) / 3);
  const room = Math.min(height - top - bottom - buttonsHeight - TEXTS_HEIGHT, width - 2 * SIDE);
  const pictureSize = Math.max(SMALLEST_PICTURE, Math.min(LARGEST_PICTURE, room));

  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={baseStyles.background}
      contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={styles.slides}>
        <OnboardingSlides pictureSize={pictureSize} />
      </View>
      <View style={[styles.buttons, { minHeight: buttonsHeight }]}>
        {isNewFlow && !isAppCut ? <GuestWelcomeButtons /> : <WelcomeButtons />}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  slides: { flex: 1 },
  buttons: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: WIDEST_BUTTONS,
    paddingVertical: 8,
  },
});
