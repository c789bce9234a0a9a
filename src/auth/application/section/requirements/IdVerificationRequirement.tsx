import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { RequirementColumn } from './RequirementColumn';
import { lines, TextRender } from './TextRender';

export function IdVerificationRequirement() {
  return (
    <>
      <View style={styles.columns}>
        <RequirementColumn>
          <TextRender type>{translate('APPLICATION.UPLOAD_ONLY_THREE_PHOTO')}</TextRender>
          <TextRender>
            {lines('APPLICATION.ID_FRONT', 'APPLICATION.ID_BACK', 'APPLICATION.YOUR_SELFIE')}
          </TextRender>
        </RequirementColumn>
        <RequirementColumn>
          <TextRender type>{translate('APPLICATION.ALL_OF_THE_FILES')}</TextRender>
          <TextRender>
            {translate('APPLICATION.FOR_EXAMPLE')}
            {'\n'}
            {lines('APPLICATION.DOTE_ID_BACK', 'APPLICATION.DOTE_SELFIE_ID')}
          </TextRender>
        </RequirementColumn>
      </View>
      <TextRender margin>{translate('APPLICATION.THE_ID_DETAILS')}</TextRender>
      <TextRender type>
        {translate('APPLICATION.NOTE')}
        <TextRender>{translate('APPLICATION.HAVE_ACCEPT_ONLY')}</TextRender>
      </TextRender>
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
});
