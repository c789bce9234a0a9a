import { useState } from 'react';
import type { ChatFeedback, CrmChat } from '@/core/records/chat';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { RateStep } from './RateStep';
import { ReasonsStep } from './ReasonsStep';
import { SayMoreStep } from './SayMoreStep';
import { useFeedbackHeight } from './useFeedbackHeight';

/** Up to this mark the customer is asked for the reason. */
const POOR = 3;

type Step = 'rate' | 'more' | 'reasons';

interface FeedbackStepsProps {
  crmChat?: CrmChat | null;
  /** The rate that is being sent. */
  sending?: number;
  /** Moves the open sheet to a height. */
  modalHeight: (height: number) => void;
  /** Takes the feedback over and closes the sheet; without a rate there is nothing to send. */
  sendFeedback: (feedback: Partial<ChatFeedback>) => Promise<void>;
}

/** Asks for a rate, and after a poor one for the reason. */
export function FeedbackSteps({ crmChat, sending, modalHeight, sendFeedback }: FeedbackStepsProps) {
  const [step, setStep] = useState<Step>('rate');
  const [rate, setRate] = useState<number>();
  useFeedbackHeight(step === 'reasons', modalHeight);
  const { rate: recorded, allowed_reasons } = crmChat?.user_rate_info ?? {};

  const open = (next: Step) => {
    easeOnIOS();
    setStep(next);
  };
  const selectRate = (value: number) => {
    if (value === recorded) return void sendFeedback({});
    setRate(value);
    if (value <= POOR) open('more');
    else void sendFeedback({ rate: value });
  };

  if (step === 'rate') {
    return <RateStep crmChat={crmChat} sending={sending} selectRate={selectRate} />;
  }
  if (step === 'more') {
    return (
      <SayMoreStep
        goBack={() => open('rate')}
        btnPress={(answer) => (answer === 'yes' ? open('reasons') : sendFeedback({ rate }))}
      />
    );
  }
  return (
    <ReasonsStep
      reasons={allowed_reasons?.[String(rate)] ?? []}
      goBack={() => open('more')}
      btnPress={(answer, reasons, comment) =>
        sendFeedback(answer === 'skip' ? { rate } : { rate, reasons, comment })
      }
    />
  );
}
