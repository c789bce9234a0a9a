import { StyleSheet, View } from 'react-native';
import { CheckEmailAnimation } from '@/ui/animations/CheckEmailAnimation';
import { ChooseWriterAnimation } from '@/ui/animations/ChooseWriterAnimation';
import { DownloadPaperAnimation } from '@/ui/animations/DownloadPaperAnimation';
import { RequirementsAnimation } from '@/ui/animations/RequirementsAnimation';
import { VerifyEmailAnimation } from '@/ui/animations/VerifyEmailAnimation';
import { Sample } from '../Sample';

const animations = {
  'Onboarding: requirements': RequirementsAnimation,
  'Onboarding: choosing a writer': ChooseWriterAnimation,
  'Onboarding: the finished paper': DownloadPaperAnimation,
  'Check your e-mail': CheckEmailAnimation,
  'Verify your e-mail': VerifyEmailAnimation,
};

export function Animations() {
  return Object.entries(animations).map(([title, Animation]) => (
    <Sample key={title} title={title}>
      <View style={styles.middle}>
        <Animation />
      </View>
    </Sample>
  ));
}

const styles = StyleSheet.create({ middle: { alignItems: 'center' } });
