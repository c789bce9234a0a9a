import { RequirementsStep } from './RequirementsStep';

export default function SecondStepRequir() {
  return <RequirementsStep next="ThirdStepRequir" />;
}
