import { handleError } from '@/core/failures/errorHandler';
import type { StepEditorInputs } from '../model/stepInputs';
import { InputBlock } from './InputBlock';
import { sendStepEvent } from './stepEvents';

const LONGEST_TOPIC = 255;

export function TopicStep({ data, index, order, setValue }: StepEditorInputs) {
  const handleSave = (topic: string) => {
    if (topic.length > LONGEST_TOPIC) {
      handleError({ message: `Ensure this field has no more than ${LONGEST_TOPIC} characters` });
      return;
    }
    sendStepEvent('of_topic', data, { order });
    setValue(index, data, { topic });
  };
  return (
    <InputBlock
      data={data.topic?.value}
      autoFocuse
      placeholder="Name your assignment"
      error="Assignment topic is required."
      pressSave={handleSave}
      handleErrorEvent={(error_type) =>
        sendStepEvent('of_error_topic', data, { error_type, order })
      }
    />
  );
}
