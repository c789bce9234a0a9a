import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { WebPage, type WebPageProps } from '@/platform/web/webPage';
import { NotLoaded } from './NotLoaded';
import { useThemeStyles } from './theme';
import { useBottomInset } from './useBottomInset';

interface OutsidePageProps extends Omit<WebPageProps, 'onLoaded' | 'onFailed'> {
  /** Covers the page until it is there. */
  loading: ReactNode;
  /** Shown when the page could not be loaded. */
  failed: string;
  /**
   * Called when a loaded page breaks down; without it, the user is offered to load the page again.
   */
  lost?: () => void;
}

/** A page of an outside service that takes up the screen. */
export function OutsidePage({ loading, failed, lost, ...page }: OutsidePageProps) {
  const { baseStyles } = useThemeStyles();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const bottom = useBottomInset();
  const [step, setStep] = useState<'loading' | 'shown' | 'failed'>('loading');

  if (step === 'failed') {
    return (
      <View style={[styles.fill, baseStyles.background]}>
        <NotLoaded title={failed} retry={() => setStep('loading')} />
      </View>
    );
  }
  return (
    <KeyboardAvoidingView
      // On iOS, the web view itself makes room for the keyboard.
      enabled={!isIOS}
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={[styles.fill, baseStyles.background, { paddingBottom: bottom }]}
    >
      <WebPage
        {...page}
        onLoaded={() => setStep('shown')}
        onFailed={() => (step === 'shown' && lost ? lost() : setStep('failed'))}
      />
      {step === 'loading' && <View style={styles.cover}>{loading}</View>}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', inset: 0 },
});
