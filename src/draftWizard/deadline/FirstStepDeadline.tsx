import { DeadlineStep } from './DeadlineStep';

export default function FirstStepDeadline() {
  return <DeadlineStep next="SecondStepRequir" />;
}
