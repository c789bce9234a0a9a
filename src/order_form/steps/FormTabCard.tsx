import { AppText } from '@/ui/text/AppText';
import type { StepEditorInputs } from '../model/stepInputs';

/** The editor of the open step. */
export function FormTabCard({ data }: StepEditorInputs) {
  return <AppText>{data.title}</AppText>;
}
