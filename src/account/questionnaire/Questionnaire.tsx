import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { useLeave } from '@/ui/navigation/useLeave';
import { formColumn, useThemeStyles } from '@/ui/theme';
import { AnswerRow } from './AnswerRow';
import { readAnswers } from './readAnswers';
import { sendAnswer } from './sendAnswer';

/** Asks new customers where they have heard of the app. */
export default function Questionnaire() {
  const { baseStyles } = useThemeStyles();
  const leave = useLeave();
  const [answers] = useState(readAnswers);
  const isAnswered = useRef(false);

  const leaveUnasked = useEffectEvent(() => {
    if (!answers) leave();
  });
  useEffect(() => leaveUnasked(), []);

  const answer = (source: string) => {
    // The rows can still be pressed while the screen slides away.
    if (isAnswered.current) return;
    isAnswered.current = true;
    void sendAnswer(source);
    leave();
  };

  return (
    <View style={[styles.page, baseStyles.background]}>
      <ScrollView contentContainerStyle={[styles.answers, formColumn]}>
        {answers?.map((text) => (
          <AnswerRow key={text} text={text} press={() => answer(text)} />
        ))}
      </ScrollView>
      <FadedFoot>
        <Button
          size={48}
          color="gray"
          txt={translate('QUESTIONNAIRE.SKIP')}
          pressed={() => answer('Skip survey')}
        />
      </FadedFoot>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, answers: { padding: 16, gap: 8 } });
