import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Auth } from '@/core/auth';
import type { Routes } from '@/core/navigation';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { onAppStateChange } from '@/platform/device/appState';
import { FormControl } from '@/ui/forms/formControl';
import { Input } from '@/ui/input/Input';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { useParams } from '@/ui/navigation/routes';
import { useAskBeforeLeaving } from '@/ui/navigation/useAskBeforeLeaving';
import { useLongTitle } from '@/ui/navigation/useLongTitle';
import { RichTextEditor } from '@/ui/richText/RichTextEditor';
import { useThemeStyles } from '@/ui/theme';
import { ApplyButton, BackButton } from './BigInputHeader';
import { LengthLimits } from './LengthLimits';

/** The editor's page is heavy: the screen slides in before it is built. */
const EDITOR_DELAY_MS = 1500;
/** In points: what a centered title leaves free at both sides together, for "Apply". */
const APPLY_SIDES = 200;
/** Texts up to this length need no more than a part of the screen. */
const SHORT_TEXT = 1000;

function handleCloseBigInput(params: Routes['BigInput'], text: string) {
  if (params.orderCreateFlag) params.onInputChange('description', text);
  else params.onInputChange(params.input, text);
  if (params.input.key !== 'instructions' || params.newForm) return;
  const user = Auth.currentUserValue;
  sendEvent('of_description', {
    screen_name: 'Order Fourth Screen',
    screen_class: 'Order Form',
    customer_id: user ? String(user.id) : undefined,
  });
}

/** A long text on a screen of its own. */
export default function BigInput() {
  const params = useParams<'BigInput'>();
  const { input, isHtml = false } = params;
  const { value = '', min = 0, max = Infinity } = input;
  const isInstructions = input.key === 'instructions';
  const isRich = isInstructions && isHtml;

  const navigation = useNavigation();
  const { baseStyles, colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  // The header's buttons are not drawn again for each letter; they read the latest text here.
  const latest = useRef(value);
  const [editorReady, setEditorReady] = useState(false);
  const [isApplied, setApplied] = useState(false);
  /** The text that the caller already has: leaving does not lose it. */
  const [kept, setKept] = useState(value);
  const [control, setControl] = useState(() =>
    FormControl.control(value, { isRequired: min > 0, minLength: min, maxLength: max }),
  );
  const length = control.value.length;
  const wrongLength = length < min || length > max;

  useEffect(() => {
    if (isInstructions) {
      sendEvent('screen_view', {
        screen_name: 'Order sdfInstructions Screen',
        screen_class: 'Order Form',
      });
    }
  }, [isInstructions]);

  useEffect(() => {
    if (!isRich) return;
    const timer = setTimeout(() => setEditorReady(true), EDITOR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isRich]);

  const change = (text: string) => {
    latest.current = text;
    setControl((before) => FormControl.setValue(text, before));
  };

  useLongTitle(params.input.title, APPLY_SIDES);
  useAskBeforeLeaving(control.value !== kept && !isApplied);

  // The phone may close an app in the background, so the text of an order is handed over before.
  useEffect(() => {
    if (!params.orderCreateFlag) return;
    return onAppStateChange(() => {
      params.onInputChange('description', latest.current);
      setKept(latest.current);
    });
  }, [params]);

  useLayoutEffect(() => {
    const leave = () => {
      Keyboard.dismiss();
      navigation.goBack();
    };
    const apply = () => {
      handleCloseBigInput(params, latest.current);
      setApplied(true);
    };
    navigation.setOptions({
      headerLeft: () => <BackButton onPress={leave} />,
      headerRight: control.valid ? () => <ApplyButton onPress={apply} /> : undefined,
    });
    if (isApplied) leave();
  }, [navigation, params, control.valid, isApplied]);

  return (
    <KeyboardSpace>
      <View style={[styles.page, baseStyles.background, { paddingBottom: bottom + 16 }]}>
        {isRich && editorReady && (
          <RichTextEditor
            html={value}
            placeholder={translate('DRAFT_ORDER.TYPE_YOUR_INSTRUCTION')}
            onChange={change}
          />
        )}
        {isRich && !editorReady && (
          <View style={styles.loading}>
            <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
          </View>
        )}
        {!isRich && (
          <View style={max > SHORT_TEXT ? styles.longText : styles.shortText}>
            <Input
              multiline
              focuse
              formInput
              value={control.value}
              placeholder={input.placeholder}
              changeInput={change}
              isInvalid={!control.valid}
              autoCapitalize="none"
              extraStyle={[
                styles.field,
                wrongLength && { borderWidth: 1, borderColor: colors.danger },
              ]}
            />
          </View>
        )}
        <LengthLimits length={length} min={min} max={max} isWrong={wrongLength} />
      </View>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, gap: 8 },
  longText: { flex: 1, minHeight: 200 },
  shortText: { height: 200, flexShrink: 1 },
  field: { flexGrow: 1, flexShrink: 1, paddingTop: 12, textAlignVertical: 'top' },
  loading: { flex: 1, justifyContent: 'center' },
});
