import { HeaderHeightContext } from '@react-navigation/elements';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePageFocus } from '@/platform/screen/pageFocus';
import { FailureGuard } from '../FailureGuard';
import { CardTopContext, useCardPage } from './cardPages';
import { ScreenFailed } from './ScreenFailed';

interface PageProps {
  /** iOS presents it as a card of its own. */
  isCard: boolean;
  children: ReactNode;
}

/** Wraps every screen of a stack. */
export function Page({ isCard, children }: PageProps) {
  const page = usePageFocus(useIsFocused());
  const isInCard = useCardPage(isCard);
  const window = useWindowDimensions();
  const header = useContext(HeaderHeightContext) ?? 0;
  const [height, setHeight] = useState<number>();
  // A card reaches to the bottom of the phone, but begins below its top.
  const cardTop = isInCard && height !== undefined ? window.height - height - header : 0;
  return (
    <View
      ref={page}
      style={styles.page}
      onLayout={isInCard ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
    >
      <CardTopContext value={cardTop}>
        <HeaderHeightContext.Provider value={header + cardTop}>
          <FailureGuard Failed={ScreenFailed}>{children}</FailureGuard>
        </HeaderHeightContext.Provider>
      </CardTopContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
