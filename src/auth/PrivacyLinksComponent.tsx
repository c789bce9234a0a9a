import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useRemoteSwitch } from '@/core/remoteSwitch';
import { translate } from '@/core/texts';
import { CustomCheckbox } from '@/ui/checkbox/CustomCheckbox';
import { useThemeStyles } from '@/ui/theme';
import { chooseDocument, type LegalDocument, legalTitle } from './legalDocuments';

interface PrivacyLinksProps {
  /** The sentence alone, under the buttons of a sign-in; otherwise it stands beside a checkbox. */
  signUp?: boolean;
  type?: 'login' | 'register';
  /** Spans the sheet that it stands in. */
  orderAuth?: boolean;
  /** Hears each change of the checkbox. */
  toggle?: (ticked: boolean) => void;
}

/** Says which legal documents an action accepts, and opens them. */
export function PrivacyLinksComponent({
  signUp = false,
  type = 'register',
  orderAuth = false,
  toggle,
}: PrivacyLinksProps) {
  const { dismissAll } = useBottomSheetModal();
  const isAppCut = useRemoteSwitch('app_cut');
  const { txtStyles } = useThemeStyles();

  const offered: LegalDocument[] = ['terms', 'privacy'];
  if (!isAppCut) offered.push('refund');
  if (!isAppCut && signUp) offered.push('conduct');
  const open = () => chooseDocument(offered, { inApp: isAppCut, beforeOpening: dismissAll });

  const text = [txtStyles.fs12Regular, styles.text, txtStyles.txtUI2];
  if (signUp) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [!orderAuth && styles.margins, pressed && styles.pressed]}
      >
        <Text style={[text, txtStyles.txtCenter]}>
          {type === 'register' || isAppCut
            ? translate('PRIVACY_LINKS.BY_CREATING')
            : 'By logging in, you agree to our'}
          {'\n'}
          <ConsentLine isShort={isAppCut} />
        </Text>
      </Pressable>
    );
  }
  return <ConsentCheckbox open={open} toggle={toggle} text={text} />;
}

const and = () => translate('PRIVACY_LINKS.AND');

function ConsentLine({ isShort }: { isShort: boolean }) {
  const { txtStyles } = useThemeStyles();
  const face = txtStyles.fs12SemiBold;
  return (
    <>
      <DocumentName document="terms" face={face} />, <DocumentName document="privacy" face={face} />
      {!isShort && (
        <>
          , <DocumentName document="refund" face={face} /> {and()}{' '}
          <DocumentName document="conduct" face={face} />.
        </>
      )}
    </>
  );
}

interface ConsentCheckboxProps {
  open: () => void;
  toggle?: (ticked: boolean) => void;
  text: TextStyle[];
}

function ConsentCheckbox({ open, toggle, text }: ConsentCheckboxProps) {
  const [isTicked, setIsTicked] = useState(false);
  const change = (ticked: boolean) => {
    toggle?.(ticked);
    setIsTicked(ticked);
  };
  return (
    <View style={styles.row}>
      <CustomCheckbox
        boxType="square"
        isSelected={isTicked}
        onToggle={change}
        accessibilityLabel={translate('PRIVACY_LINKS.YES_I_UNDERSTAND')}
      />
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [styles.sentence, pressed && styles.pressed]}
      >
        <Text style={text}>
          {translate('PRIVACY_LINKS.YES_I_UNDERSTAND')} <DocumentName document="terms" />,{' '}
          {translate('PRIVACY_LINKS.INCLUDE_THE')} <DocumentName document="privacy" /> {and()}{' '}
          <DocumentName document="refund" />.
        </Text>
      </Pressable>
    </View>
  );
}

function DocumentName({ document, face }: { document: LegalDocument; face?: TextStyle }) {
  const { txtStyles } = useThemeStyles();
  return (
    <Text style={[face, txtStyles.txtPrimary, txtStyles.txtUnderlineLink]}>
      {legalTitle(document)}
    </Text>
  );
}

const styles = StyleSheet.create({
  margins: { marginHorizontal: 20 },
  text: { lineHeight: 18 },
  pressed: { opacity: 0.6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  sentence: { flex: 1, marginStart: 12 },
});
