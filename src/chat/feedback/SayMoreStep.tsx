import { FeedbackQuestion } from './FeedbackQuestion';

interface SayMoreStepProps {
  goBack: () => void;
  btnPress: (answer: 'skip' | 'yes') => unknown;
}

/** Asks whether the customer will say more. */
export const SayMoreStep = ({ goBack, btnPress }: SayMoreStepProps) => (
  <FeedbackQuestion
    text="Can you be more specific about your issue? This will allow us to provide faster assistance."
    goBack={goBack}
    skip={() => btnPress('skip')}
    next={{ text: 'Yes', press: () => btnPress('yes') }}
  />
);
