import { SizeAndSubjectStep } from './SizeAndSubjectStep';

export default function SecondRequirementsScreen() {
  return <SizeAndSubjectStep isOlder />;
}
