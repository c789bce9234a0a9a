import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { formColumn, useThemeStyles } from '@/ui/theme';

const CONSENT = 'I have read and agree to the';
const AGREEMENT = 'User Agreement';

/** Starts the application, after consent to the user agreement where the app shows it. */
export function StartBar({ start }: { start: () => Promise<void> }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const asksConsent = useFeatureIsOn('rules_tips');
  const [isAgreed, setAgreed] = useState(false);
  return (
    <View style={[styles.bar, baseStyles.bgUI7, baseStyles.borderTopUI6]}>
      <View style={[styles.column, formColumn]}>
        {asksConsent && (
          <View style={styles.consent}>
            <Checkbox
              boxType="square"
              isSelected={isAgreed}
              onToggle={setAgreed}
              accessibilityLabel={`${CONSENT} ${AGREEMENT}`}
            />
            <AppText size={12} style={styles.text}>
              <Text onPress={() => setAgreed(!isAgreed)}>{CONSENT}</Text>{' '}
              <Text
                accessibilityRole="link"
                onPress={() => navigate('RulesTipsScreen')}
                style={[txtStyles.txtPrimary, txtStyles.txtUnderlineLink]}
              >
                {AGREEMENT}
              </Text>
            </AppText>
          </View>
        )}
        <Button
          size={48}
          color="primary"
          txt={translate('APPLICATION.START_APPLICATION')}
          disabled={asksConsent && !isAgreed}
          pressed={start}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16 },
  column: { gap: 12 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
