import { translate } from '@/core/texts';
import { lines, RequirementText } from './RequirementText';

export function EducationRequirement() {
  return (
    <>
      <RequirementText isHeading>{translate('APPLICATION.UPLOAD_BOTH_PDF_FORMAT')}</RequirementText>
      <RequirementText isSpaced>{translate('APPLICATION.ALL_OF_FILES_MUST')}</RequirementText>
      <RequirementText isHeading>{translate('APPLICATION.FOR_EXAMPLE')}</RequirementText>
      <RequirementText isSpaced>
        {lines('APPLICATION.DIPLOMA_PDF', 'APPLICATION.SELFIE_DIPLOMA')}
      </RequirementText>
      <RequirementText>{translate('APPLICATION.DIPLOMA_DETAILS_MUST')}</RequirementText>
    </>
  );
}
