import { translate } from '@/core/texts';
import { lines, RequirementText } from './RequirementText';

export function ExperienceRequirement() {
  return (
    <>
      <RequirementText isHeading isSpaced>
        {translate('APPLICATION.UPLOAD_ONLY_CV')}
      </RequirementText>
      <RequirementText isHeading>
        {translate('APPLICATION.PAY_ATTENTION_THAT_YOUR_CV')}
      </RequirementText>
      <RequirementText isSpaced>
        {lines('APPLICATION.EDUCATION', 'APPLICATION.WORK_EXPERIENCE_NAME', 'APPLICATION.SKILLS')}
      </RequirementText>
      <RequirementText isSpaced>{translate('APPLICATION.ALSO_OBLIGATORY')}</RequirementText>
      <RequirementText isHeading>{translate('APPLICATION.WHAT_KIND_SCREENSHOT')}</RequirementText>
      <RequirementText isSpaced>
        {lines(
          'APPLICATION.NAME_WEBSITE',
          'APPLICATION.NICKNAME',
          'APPLICATION.SUCCESS_RATE',
          'APPLICATION.NUMBER_OF_COMPLETED',
          'APPLICATION.REVIEWS',
        )}
      </RequirementText>
      <RequirementText>{translate('APPLICATION.CANNOT_PROVIDE_SCREENSHOT')}</RequirementText>
    </>
  );
}
