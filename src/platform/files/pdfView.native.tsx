import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { PdfUtil } from 'react-native-pdf-light';
import { ZoomPdfView } from 'react-native-pdf-light/Zoom';
import type { PdfViewProps } from './pdfViewProps';

const LARGEST_ZOOM = 4;

/** A PDF that fills the space it is given. A swipe turns the page, two fingers zoom. */
export function PdfView({ address, title, onError }: PdfViewProps) {
  const { width } = useWindowDimensions();
  const [count, setCount] = useState(0);
  const [current, setCurrent] = useState(0);
  const [isZoomed, setZoomed] = useState(false);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isWanted = true;
    PdfUtil.getPageCount(address).then(
      (pages) => isWanted && setCount(pages),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [address]);

  return (
    <View style={styles.fill} accessibilityLabel={title}>
      <FlatList
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        data={Array.from({ length: count }, (_, page) => page)}
        keyExtractor={String}
        getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
        // Only one, because the list never removes the pages that it has drawn first.
        initialNumToRender={1}
        windowSize={3}
        onMomentumScrollEnd={({ nativeEvent }) =>
          setCurrent(Math.round(nativeEvent.contentOffset.x / width))
        }
        renderItem={({ item: page }) => (
          <View style={{ width }}>
            <ZoomPdfView
              source={address}
              page={page}
              maximumZoom={LARGEST_ZOOM}
              onZoomIn={() => setZoomed(true)}
              onZoomReset={() => setZoomed(false)}
              onError={onError}
            />
          </View>
        )}
      />
      {count > 1 && (
        <View style={styles.counter}>
          <Text allowFontScaling={false} style={styles.number}>
            {current + 1} / {count}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  counter: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
  number: { color: '#FFFFFF', fontSize: 12 },
});
