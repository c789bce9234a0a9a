import { RequirementsStep } from './RequirementsStep';

export default function RequirementsScreen() {
  return <RequirementsStep isOlder next="SecondRequirementsScreen" />;
}
