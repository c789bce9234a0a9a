import { translate } from '@/core/texts';
import { lines, TextRender } from './TextRender';

export function EducationRequirement() {
  return (
    <>
      <TextRender type>{translate('APPLICATION.UPLOAD_BOTH_PDF_FORMAT')}</TextRender>
      <TextRender margin>{translate('APPLICATION.ALL_OF_FILES_MUST')}</TextRender>
      <TextRender type>For example:</TextRender>
      <TextRender margin>
        {lines('APPLICATION.DIPLOMA_PDF', 'APPLICATION.SELFIE_DIPLOMA')}
      </TextRender>
      <TextRender>{translate('APPLICATION.DIPLOMA_DETAILS_MUST')}</TextRender>
    </>
  );
}
