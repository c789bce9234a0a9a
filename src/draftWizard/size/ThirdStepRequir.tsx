import { SizeAndSubjectStep } from './SizeAndSubjectStep';

export default function ThirdStepRequir() {
  return <SizeAndSubjectStep />;
}
