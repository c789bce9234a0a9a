import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/isIOS';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { NotLoaded } from '@/ui/NotLoaded';
import { useThemeStyles } from '@/ui/theme';
import { Processing } from './Processing';

interface GatewayPageProps {
  source: WebPageProps['source'];
  onStart: (address: string) => void;
  /** It broke down after it had been there. */
  lost: () => void;
}

/** A page of the payment gateway. The card is typed there and nowhere else. */
export function GatewayPage({ source, onStart, lost }: GatewayPageProps) {
  const { baseStyles } = useThemeStyles();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const { bottom } = useSafeAreaInsets();
  const [step, setStep] = useState<'loading' | 'shown' | 'failed'>('loading');

  if (step === 'failed') {
    return (
      <View style={[styles.fill, baseStyles.background]}>
        <NotLoaded title="The payment page did not load" retry={() => setStep('loading')} />
      </View>
    );
  }
  return (
    <KeyboardAvoidingView
      // The web view of iOS makes room by itself.
      enabled={!isIOS}
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={[styles.fill, baseStyles.background, { paddingBottom: bottom }]}
    >
      <WebPage
        isPrivate
        title="Payment page"
        source={source}
        onStart={onStart}
        onLoaded={() => setStep('shown')}
        onFailed={() => (step === 'shown' ? lost() : setStep('failed'))}
      />
      {step === 'loading' && (
        <View style={styles.cover}>
          <Processing text="Loading payment system...Please wait..." />
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', inset: 0 },
});
