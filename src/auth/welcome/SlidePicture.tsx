import Animated, { FadeIn } from 'react-native-reanimated';
import { ChooseWriterAnimation } from '@/ui/animations/ChooseWriterAnimation';
import { DownloadPaperAnimation } from '@/ui/animations/DownloadPaperAnimation';
import { RequirementsAnimation } from '@/ui/animations/RequirementsAnimation';

const scenes = {
  requirements: RequirementsAnimation,
  writers: ChooseWriterAnimation,
  download: DownloadPaperAnimation,
};

export type SceneName = keyof typeof scenes;

interface SlidePictureProps {
  scene: SceneName;
  size: number;
}

/** The moving picture of a slide, in the colors of the theme. */
export default function SlidePicture({ scene, size }: SlidePictureProps) {
  const Scene = scenes[scene];
  return (
    <Animated.View entering={FadeIn}>
      <Scene size={size} />
    </Animated.View>
  );
}
