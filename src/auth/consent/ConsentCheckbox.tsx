import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { DocumentName } from './DocumentName';
import { legalTitle } from './legalDocuments';

interface ConsentCheckboxProps {
  toggle?: (ticked: boolean) => void;
  open: () => void;
}

/** Lets the user agree; the sentence beside the box opens the documents. */
export function ConsentCheckbox({ toggle, open }: ConsentCheckboxProps) {
  const [isTicked, setTicked] = useState(false);

  const change = (ticked: boolean) => {
    toggle?.(ticked);
    setTicked(ticked);
  };

  const agree = translate('PRIVACY_LINKS.YES_I_UNDERSTAND');
  const including = translate('PRIVACY_LINKS.INCLUDE_THE');
  const and = translate('PRIVACY_LINKS.AND');
  const name = `${agree} ${legalTitle('terms')}, ${including} ${legalTitle('privacy')} ${and} ${legalTitle('refund')}`;
  return (
    <View style={styles.row}>
      <Checkbox
        boxType="square"
        accessibilityLabel={name}
        isSelected={isTicked}
        onToggle={change}
      />
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [styles.sentence, pressed && styles.pressed]}
      >
        <AppText size={12} tone="second" style={styles.text}>
          {agree} <DocumentName document="terms" />, {including} <DocumentName document="privacy" />{' '}
          {and} <DocumentName document="refund" />.
        </AppText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  sentence: { flex: 1, marginStart: 12 },
  pressed: { opacity: 0.6 },
  text: { lineHeight: 18 },
});
