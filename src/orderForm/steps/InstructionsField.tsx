import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { isHtml } from '@/core/markup/tags';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { Input } from '@/ui/input/Input';
import { HtmlView } from '@/ui/richText/HtmlView';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface InstructionsFieldProps {
  text: string;
  placeholder: string;
  isInvalid: boolean;
  /** Set by the order form, which reports to analytics itself. */
  newForm?: boolean;
  change: (text: string) => void;
  /** Called when the screen for writing the instructions has opened. */
  opened?: () => void;
}

/**
 * Shows the instructions for the writer, with a warning against personal information. A press opens
 * the screen on which they are written.
 */
export function InstructionsField({
  text,
  placeholder,
  isInvalid,
  newForm,
  change,
  opened,
}: InstructionsFieldProps) {
  const { baseStyles, colors } = useThemeStyles();

  const openEditor = () => {
    navigate('BigInput', {
      input: {
        key: 'instructions',
        title: translate('DRAFT_ORDER.INSTRUCTIONS'),
        placeholder,
        multiline: false,
        value: text,
      },
      isHtml: isHtml(text),
      newForm,
      orderCreateFlag: true,
      onInputChange: (_field, written) => change(written),
    });
    opened?.();
  };

  return (
    <>
      {isHtml(text) ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={placeholder}
          onPress={openEditor}
          style={[baseStyles.newFormInstruction, baseStyles.righEditorInput, styles.formatted]}
        >
          <View style={styles.inert}>
            <HtmlView html={text} />
          </View>
        </Pressable>
      ) : (
        <Input
          type="comment"
          newComment
          multiOpenFlag
          value={text}
          placeholder={placeholder}
          isInvalid={isInvalid}
          multiOpen={openEditor}
        />
      )}
      <View style={styles.notice}>
        <CircleAlert size={16} color={colors.warning} style={styles.icon} />
        <AppText size={12} tone="second" style={styles.text}>
          <AppText size={12} weight="bold" tone="inherit">
            Do not share personal information
          </AppText>{' '}
          (name, email, phone number, etc.)
        </AppText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  formatted: { overflow: 'hidden' },
  inert: { pointerEvents: 'none' },
  notice: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 2 },
  text: { flex: 1 },
});
