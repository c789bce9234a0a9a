import { translate } from '@/core/texts';
import { RequirementText } from './RequirementText';

export function SamplesRequirement() {
  return (
    <>
      <RequirementText isHeading isSpaced>
        {translate('APPLICATION.REQUIREMENTS')}
      </RequirementText>
      <RequirementText isSpaced>{translate('APPLICATION.PLEASE_UPLOAD_LEAST')}</RequirementText>
      <RequirementText>{translate('APPLICATION.SAMPLES_ARE_ACCEPTED')}</RequirementText>
    </>
  );
}
