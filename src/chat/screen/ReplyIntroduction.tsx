import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { SwipePicture } from './SwipePicture';

const INTRODUCTION =
  "Introducing Swipe-to-Reply feature. Easily respond to messages with just a swipe. It's quick, it's convenient, it's here!";

/** Introduces the swipe that answers a message; the body of a sheet. */
export function ReplyIntroduction({ close }: { close: () => void }) {
  return (
    <View style={styles.sheet}>
      <AppText heading size={20} weight="semibold">
        Exciting Update!:
      </AppText>
      <SwipePicture />
      <AppText>{INTRODUCTION}</AppText>
      <View style={styles.rest} />
      <Button size={48} color="neutral9" txt="Got It" pressed={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  rest: { flex: 1 },
});
