import { showProblem } from '@/core/failures/errorHandler';
import { shortened } from '@/core/orders/shortened';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { LineEditor } from './LineEditor';
import { sendStepEvent } from './stepTracking';

const LONGEST_TOPIC = 255;

export function TopicStep({ step }: { step: OrderFormStep }) {
  const { model, fields, order } = useOrderForm();
  const handleSave = (topic: string) => {
    if (topic.length > LONGEST_TOPIC) {
      showProblem(`Ensure this field has no more than ${LONGEST_TOPIC} characters`);
      return;
    }
    sendStepEvent('of_topic', step, { order });
    model.saveStep('topic', { topic });
  };
  return (
    <LineEditor
      data={fields.topic}
      autoFocuse
      placeholder="Name your assignment"
      error="Assignment topic is required."
      pressSave={handleSave}
      // When the form is closed with a topic that is too long, its beginning is kept.
      values={(topic) => ({ topic: shortened(topic, LONGEST_TOPIC) })}
      handleErrorEvent={(error_type) =>
        sendStepEvent('of_error_topic', step, { error_type, order })
      }
    />
  );
}
