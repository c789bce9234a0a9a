import { DeadlineStep } from './DeadlineStep';

export default function DeadlineScreen() {
  return <DeadlineStep isOlder next="RequirementsScreen" />;
}
