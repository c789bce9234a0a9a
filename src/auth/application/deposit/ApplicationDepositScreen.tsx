import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSubscription } from '@/core/live/useSubscription';
import type { WriterApplication } from '@/core/records/application';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { useRecord } from '@/ui/reading/useRecord';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { Application } from '../Application';
import { BackToApplication } from '../BackToApplication';
import { RequirementsHeading } from '../RequirementsHeading';
import { CopiedText } from './CopiedText';
import { depositTerms } from './depositTerms';

/** Tells an applicant how to pay the application fee, which happens outside the app. */
export default function ApplicationDepositScreen() {
  const { sectionTitle } = useParams<'ApplicationDepositScreen'>();
  const { baseStyles } = useThemeStyles();
  const { record: application, take } = useRecord(() => Application.getApplication(), {
    known: Application.application,
    isQuiet: true,
  });
  useSubscription<WriterApplication>(
    (listener) => Application.socketApplication().subscribe(listener),
    take,
  );
  const [{ price, systems }] = useState(depositTerms);
  const isPaid = application?.sections.deposit === 'approved';
  const description = application && `Application ID - ${application.id}`;

  const fee = (
    <AppText size={12} weight="semibold">
      {price} USD
    </AppText>
  );
  return (
    <ScrollView style={baseStyles.background}>
      <BackToApplication title={sectionTitle} />
      <RequirementsHeading
        text={translate('ADD_DEPOSIT.PAY_APPLICATION')}
        status={isPaid ? 'approved' : undefined}
      />
      <View style={[styles.block, baseStyles.bgUI7, baseStyles.brUI6]}>
        <AppText size={12} weight="semibold">
          {translate('ADD_DEPOSIT.REQUIREMENTS')}
        </AppText>
        <AppText size={12}>
          Application fee is {fee}. {translate('ADD_DEPOSIT.ACCOUNT_WILL_BE_UPGRADED')}
        </AppText>
        <AppText size={12}>{translate('ADD_DEPOSIT.DECIDE_TO_DECLINE')}</AppText>
        {!isPaid && (
          <View>
            <AppText size={12}>Pay {fee} via:</AppText>
            {systems.map(({ name, email }) => (
              <CopiedText key={`${name} ${email}`} before={`- ${name}: `} text={email} />
            ))}
          </View>
        )}
        {!isPaid && description && (
          <CopiedText
            before={`${translate('ADD_DEPOSIT.PAYMENT_DESCRIPTION')}: `}
            text={description}
            isQuoted
          />
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, gap: 12, borderBottomWidth: 1 },
});
