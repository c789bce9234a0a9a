import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
} from 'react-native';
import { dragByMouse } from '@/platform/touch/mouseDrag';
import { PagerPage } from './PagerPage';

const FRAME_MS = 16;
/** Pages that have not moved for this long have stopped. */
const REST_MS = 100;

interface PagerProps {
  page: number;
  /** A swipe has turned the page. */
  onPageChange: (page: number) => void;
  /** Called with the position while the pages move: 0.5 is halfway to the second. */
  onMove?: (position: number) => void;
  /** One for each page. */
  children: ReactNode;
}

/** Pages side by side, of which one shows; a swipe, a drag or an arrow key turns them. */
export function Pager({ page, onPageChange, onMove, children }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  /** The page that the swipe has reached. */
  const reached = useRef(page);
  /** The page that the pager turns to by itself; those on the way there are not reported. */
  const heading = useRef<number>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const align = useEffectEvent((animated: boolean) => {
    scroller.current?.scrollTo({ x: page * width, animated });
  });
  useEffect(() => align(false), [width]);
  useEffect(() => {
    if (page === (heading.current ?? reached.current)) return;
    heading.current = page;
    align(true);
  }, [page]);
  useEffect(() => () => clearTimeout(rest.current), []);
  useEffect(() => (scroller.current ? dragByMouse(scroller.current) : undefined), []);

  const report = (position: number) => {
    const next = Math.round(position);
    if (next === reached.current) return;
    reached.current = next;
    onPageChange(next);
  };

  const move = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // In a browser, a screen that another one covers has no width, and its scroll offset is lost.
    if (width === 0) return;
    const position = nativeEvent.contentOffset.x / width;
    onMove?.(position);
    clearTimeout(rest.current);
    if (heading.current === undefined) return report(position);
    // A finger may stop the pages on their way.
    rest.current = setTimeout(() => {
      heading.current = undefined;
      report(position);
    }, REST_MS);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      tabIndex={0}
      scrollEventThrottle={FRAME_MS}
      onScroll={move}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {Children.map(children, (child, index) => (
        <PagerPage width={width} isOpen={index === page}>
          {child}
        </PagerPage>
      ))}
    </ScrollView>
  );
}
