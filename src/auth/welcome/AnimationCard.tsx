import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { FailureGuard } from '@/ui/FailureGuard';
import { loadLater } from '@/ui/loadLater';
import { useThemeStyles } from '@/ui/theme';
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
  const { txtStyles } = useThemeStyles();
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
        <Text
          accessibilityRole="header"
          style={[txtStyles.fs20Bold, txtStyles.txtUI1, txtStyles.txtCenter]}
        >
          {translate(item.text1)}
        </Text>
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
          {translate(item.text2)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  // As high as the longest, so that all pictures and titles stand in one line.
  texts: { minHeight: 106, marginTop: 8, gap: 12 },
});
