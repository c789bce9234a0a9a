import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { PdfView } from '@/platform/files/pdfView';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import { type DocumentKey, useDocument } from './useDocument';

/** The user agreement that binds the user, and the writing guide. */
export default function RulesTipsScreen() {
  const { baseStyles } = useThemeStyles();
  const [titles] = useState(() => [
    translate('RULES.USER_AGREEMENTS'),
    translate('RULES.WRITING_GUIDE'),
  ]);
  const [selected, setSelected] = useState(0);
  const [agreement, setAgreement] = useState<DocumentKey>('agreementNew');
  const shown = selected === 0 ? agreement : 'writerGuide';
  const { address, isDownloading, hasFailed, retry, reject } = useDocument(shown);

  useEffect(() => {
    Profile.getApplicationAgreement().then((reply) => {
      const isBoundByOld = reply?.has_application && !reply.is_user_agreement_confirmed;
      if (isBoundByOld) setAgreement('agreementOld');
    }, handleError);
  }, []);

  return (
    <View style={[styles.page, baseStyles.background]}>
      <SegmentedControl
        values={titles}
        selected={selected}
        select={setSelected}
        disabled={isDownloading}
      />
      <View style={styles.document}>
        <RecordFrame
          of={{ record: address, failure: hasFailed, load: retry }}
          failed={translate('RULES.NOT_LOADED')}
        >
          {(place) => (
            <PdfView key={place} address={place} title={titles[selected] ?? ''} onError={reject} />
          )}
        </RecordFrame>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  document: { flex: 1, marginTop: 12 },
});
