import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageFocus } from '@/platform/pageFocus';
import { FailureGuard } from '../FailureGuard';
import { useCardPage } from './cardPages';
import { ScreenFailed } from './ScreenFailed';

interface PageProps {
  /** iOS presents it as a card of its own. */
  isCard: boolean;
  children: ReactNode;
}

/** What every screen of a stack stands in. */
export function Page({ isCard, children }: PageProps) {
  useCardPage(isCard);
  const page = usePageFocus(useIsFocused());
  return (
    <View ref={page} style={styles.page}>
      <FailureGuard Failed={ScreenFailed}>{children}</FailureGuard>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
