import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { Application } from '../Application';
import { ViewApplicationButton } from '../ViewApplicationButton';
import { CopiedText } from './CopiedText';
import { depositTerms } from './depositTerms';

/** Tells an applicant how to pay the application fee, which happens outside the app. */
export default function ApplicationDepositScreen() {
  const { sectionTitle } = useParams<'ApplicationDepositScreen'>();
  const { baseStyles, txtStyles } = useThemeStyles();
  const [application] = useState(() => Application.application);
  const [{ price, systems }] = useState(depositTerms);
  const description = application && `Application ID - ${application.id}`;

  const bold = [txtStyles.fs12SemiBold, txtStyles.txtUI1];
  const text = [txtStyles.fs12Regular, txtStyles.txtUI1];
  const fee = <Text style={bold}>{price} USD</Text>;
  return (
    <ScrollView style={baseStyles.background}>
      <ViewApplicationButton title={sectionTitle} />
      <View style={[styles.heading, baseStyles.bgUI8, baseStyles.brUI6]}>
        <Text accessibilityRole="header" style={[txtStyles.fs14SemiBold, txtStyles.txtUI1]}>
          {translate('ADD_DEPOSIT.PAY_APPLICATION')}
        </Text>
      </View>
      <View style={[styles.block, baseStyles.bgUI7, baseStyles.brUI6]}>
        <Text style={bold}>{translate('ADD_DEPOSIT.REQUIREMENTS')}</Text>
        <Text style={text}>
          Application fee is {fee}. {translate('ADD_DEPOSIT.ACCOUNT_WILL_BE_UPGRADED')}
        </Text>
        <Text style={text}>{translate('ADD_DEPOSIT.DECIDE_TO_DECLINE')}</Text>
        <View>
          <Text style={text}>Pay {fee} via:</Text>
          {systems.map(({ name, email }) => (
            <CopiedText key={`${name} ${email}`} before={`- ${name}: `} text={email} />
          ))}
        </View>
        {description && (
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
  heading: { paddingVertical: 12, paddingHorizontal: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  block: { padding: 16, gap: 12, borderBottomWidth: 1 },
});
