import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { setInert } from '@/platform/screen/inert';

interface PagerPageProps {
  width: number;
  isOpen: boolean;
  children: ReactNode;
}

/** One page of a pager. Screen readers skip it while another page is open. */
export function PagerPage({ width, isOpen, children }: PagerPageProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    if (view.current) setInert(view.current, !isOpen);
  }, [isOpen]);
  return (
    <View
      ref={view}
      aria-hidden={!isOpen}
      importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
      style={[styles.page, { width, minWidth: width }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Never higher than the pager: a list in it scrolls, and draws only what is seen.
  page: { flexGrow: 1, flexShrink: 1 },
});
