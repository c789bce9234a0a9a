import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { FailureGuard } from '@/ui/FailureGuard';
import { loadLater } from '@/ui/loadLater';
import { AppText } from '@/ui/text/AppText';
import type { SceneName } from './SlidePicture';

// The drawings come a moment after the texts and the buttons, into a place kept for them.
const SlidePicture = loadLater(() => import('./SlidePicture'));

const NoPicture = () => null;

export interface Slide {
  scene: SceneName;
  text1: TextKey;
  text2: TextKey;
}

interface AnimationCardProps {
  item: Slide;
  size: number;
  /** The animation runs only while the slide can be seen. */
  isInSight: boolean;
}

/** One onboarding slide. */
export function AnimationCard({ item, size, isInSight }: AnimationCardProps) {
  return (
    <View style={styles.card}>
      <View style={{ width: size, height: size }}>
        {isInSight && (
          <FailureGuard Failed={NoPicture}>
            <SlidePicture scene={item.scene} size={size} />
          </FailureGuard>
        )}
      </View>
      <View style={styles.texts}>
        <AppText heading size={20} weight="bold" center>
          {translate(item.text1)}
        </AppText>
        <AppText tone="second" center>
          {translate(item.text2)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  // As high as the longest, so that all pictures and titles stand in one line.
  texts: { minHeight: 106, marginTop: 8, gap: 12 },
});
