import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppConfig } from '@/core/settings/config';
import { Modal } from '@/platform/screen/topLayer';
import { CaptchaPage } from '@/platform/web/captchaPage';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface CaptchaModalProps {
  /** Called with the token, or with "cancel", "error" or "expired". */
  onAnswer: (answer: string) => void;
}

/** Asks whether the user is a person. */
export function CaptchaModal({ onAnswer }: CaptchaModalProps) {
  const { baseStyles, colors, dark } = useThemeStyles();
  const { top, bottom } = useSafeAreaInsets();
  const cancel = () => onAnswer('cancel');
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={cancel}>
      <View style={[styles.scrim, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
        <View style={[styles.card, baseStyles.background]}>
          <CaptchaPage
            siteKey={AppConfig.reCaptchaSiteKey}
            baseUrl={AppConfig.REFERER}
            dark={dark}
            onAnswer={onAnswer}
          />
          <PressableScale
            accessibilityLabel="Close"
            hitSlop={8}
            handlePress={cancel}
            style={[styles.close, baseStyles.bgUI7]}
          >
            <X size={20} color={colors.ui1} />
          </PressableScale>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  scrim: { flex: 1, paddingHorizontal: 16, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
