import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { AppText } from '@/ui/text/AppText';

/** Points that the icons on both sides of a title take. */
const SIDES = 128;
/** Letters that fit into one line of the usual size. */
const SHORT = 22;

/** Names the screen by what somebody has written: in the header it wraps before it is cut. */
export function useLongTitle(title: string, sides = SIDES) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle: () => <LongTitle title={title} sides={sides} /> });
  }, [navigation, title, sides]);
}

function LongTitle({ title, sides }: { title: string; sides: number }) {
  const { width } = useWindowDimensions();
  // Titles keep their size when the system's letters grow, since the header keeps its height.
  const fontSize = title.length > SHORT ? 14 : 16;
  return (
    <AppText
      heading
      center
      weight="semibold"
      lines={2}
      style={{ maxWidth: width - sides, fontSize, lineHeight: 20 }}
    >
      {title}
    </AppText>
  );
}
