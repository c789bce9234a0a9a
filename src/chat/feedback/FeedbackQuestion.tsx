import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface FeedbackQuestionProps {
  text: string;
  goBack: () => void;
  skip: () => unknown;
  /** The button that goes on. */
  next: { text: string; press: () => unknown };
  children?: ReactNode;
}

/** A question that follows a poor rate and can be skipped. */
export function FeedbackQuestion({ text, goBack, skip, next, children }: FeedbackQuestionProps) {
  const { colors } = useThemeStyles();
  const [answer, setAnswer] = useState<'skip' | 'next'>();

  /** One answer at a time is sent: a second one would overwrite the first. */
  const give = (chosen: 'skip' | 'next', press: () => unknown) => async () => {
    setAnswer(chosen);
    await press();
    setAnswer(undefined);
  };

  return (
    <View style={styles.step}>
      <View style={styles.header}>
        <PressableScale
          accessibilityLabel="Back"
          disabled={answer !== undefined}
          handlePress={goBack}
          style={styles.back}
        >
          <ArrowLeft size={20} color={colors.ui1} />
        </PressableScale>
        <AppText heading size={16} weight="semibold" center style={styles.title}>
          {'We are sorry to hear that \u{1F61E}'}
        </AppText>
        <View style={styles.back} />
      </View>
      <AppText tone="second" center>
        {text}
      </AppText>
      <View style={styles.body}>{children}</View>
      <View style={styles.buttons}>
        <ReadFirstButton
          size={40}
          color="neutral9"
          txt="Skip"
          disabled={answer === 'next'}
          pressed={give('skip', skip)}
          extraStyles={styles.button}
        />
        <ReadFirstButton
          size={40}
          color="blue"
          txt={next.text}
          disabled={answer === 'skip'}
          pressed={give('next', next.press)}
          extraStyles={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, paddingHorizontal: 16, paddingBottom: 24 },
  header: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -12 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  body: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: 'auto' },
});
