import { translate } from '@/core/texts';
import { lines, TextRender } from './TextRender';

export function ExperienceRequirement() {
  return (
    <>
      <TextRender type margin>
        {translate('APPLICATION.UPLOAD_ONLY_CV')}
      </TextRender>
      <TextRender type>{translate('APPLICATION.PAY_ATTENTION_THAT_YOUR_CV')}</TextRender>
      <TextRender margin>
        {lines('APPLICATION.EDUCATION', 'APPLICATION.WORK_EXPERIENCE_NAME', 'APPLICATION.SKILLS')}
      </TextRender>
      <TextRender margin>{translate('APPLICATION.ALSO_OBLIGATORY')}</TextRender>
      <TextRender type>{translate('APPLICATION.WHAT_KIND_SCREENSHOT')}</TextRender>
      <TextRender margin>
        {lines(
          'APPLICATION.NAME_WEBSITE',
          'APPLICATION.NICKNAME',
          'APPLICATION.SUCCESS_RATE',
          'APPLICATION.NUMBER_OF_COMPLETED',
          'APPLICATION.REVIEWS',
        )}
      </TextRender>
      <TextRender>{translate('APPLICATION.CANNOT_PROVIDE_SCREENSHOT')}</TextRender>
    </>
  );
}
