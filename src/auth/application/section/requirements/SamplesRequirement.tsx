import { translate } from '@/core/texts';
import { TextRender } from './TextRender';

export function SamplesRequirement() {
  return (
    <>
      <TextRender type margin>
        {translate('APPLICATION.REQUIREMENTS')}
      </TextRender>
      <TextRender margin>{translate('APPLICATION.PLEASE_UPLOAD_LEAST')}</TextRender>
      <TextRender>{translate('APPLICATION.SAMPLES_ARE_ACCEPTED')}</TextRender>
    </>
  );
}
