import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { AppText } from '@/ui/text/AppText';

/** Points that the icons on both sides of a title take. */
const SIDES = 128;
/** Letters that fit into one line of the usual size. */
const SHORT = 22;

/** Sets a title that a user has written. It may take two lines before it is cut. */
export function useLongTitle(title: string, sides = SIDES) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle: () => <LongTitle title={title} sides={sides} /> });
  }, [navigation, title, sides]);
}

function LongTitle({ title, sides }: { title: string; sides: number }) {
  const { width } = useWindowDimensions();
  // Titles do not grow with the system's text size, since the header keeps its height.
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
