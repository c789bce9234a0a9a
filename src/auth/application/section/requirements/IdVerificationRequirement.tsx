import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { RequirementColumn } from './RequirementColumn';
import { lines, RequirementText } from './RequirementText';

export function IdVerificationRequirement() {
  return (
    <>
      <View style={styles.columns}>
        <RequirementColumn>
          <RequirementText isHeading>
            {translate('APPLICATION.UPLOAD_ONLY_THREE_PHOTO')}
          </RequirementText>
          <RequirementText>
            {lines('APPLICATION.ID_FRONT', 'APPLICATION.ID_BACK', 'APPLICATION.YOUR_SELFIE')}
          </RequirementText>
        </RequirementColumn>
        <RequirementColumn>
          <RequirementText isHeading>{translate('APPLICATION.ALL_OF_THE_FILES')}</RequirementText>
          <RequirementText>
            {translate('APPLICATION.FOR_EXAMPLE')}
            {'\n'}
            {lines('APPLICATION.DOTE_ID_BACK', 'APPLICATION.DOTE_SELFIE_ID')}
          </RequirementText>
        </RequirementColumn>
      </View>
      <RequirementText isSpaced>{translate('APPLICATION.THE_ID_DETAILS')}</RequirementText>
      <RequirementText isHeading>
        {translate('APPLICATION.NOTE')}
        <RequirementText>{translate('APPLICATION.HAVE_ACCEPT_ONLY')}</RequirementText>
      </RequirementText>
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
});
