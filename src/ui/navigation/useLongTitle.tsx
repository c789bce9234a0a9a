import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { AppText } from '@/ui/text/AppText';

/** Points that the buttons on both sides of a title take. */
const SIDES = 128;

/** Names the screen by what somebody has written: in the header it wraps before it is cut. */
export function useLongTitle(title: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle: () => <LongTitle title={title} /> });
  }, [navigation, title]);
}

function LongTitle({ title }: { title: string }) {
  const { width } = useWindowDimensions();
  return (
    <AppText
      heading
      center
      size={14}
      weight="semibold"
      lines={2}
      style={{ maxWidth: width - SIDES, lineHeight: 20 }}
    >
      {title}
    </AppText>
  );
}
