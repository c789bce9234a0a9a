import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Input } from '@/ui/input/Input';
import { useAskBeforeLeaving } from '@/ui/navigation/useAskBeforeLeaving';
import { AppText } from '@/ui/text/AppText';

interface CommentFieldProps {
  value: string;
  min?: number;
  max: number;
  /** The text no longer fits, because another reason was chosen. */
  isInvalid?: boolean;
  changed: (text: string) => void;
}

/** What the user says about a reason; it is written in the long-text editor. */
export function CommentField({ value, min, max, isInvalid, changed }: CommentFieldProps) {
  useAskBeforeLeaving(value !== '');
  const title = `${translate('END_CONTRACT.COMMENT')}:`;
  const placeholder = `${translate('END_CONTRACT.PLEASE_DESCRIBE_YOUR_ISSUE')}.`;
  const write = () =>
    navigate('BigInput', {
      input: { key: 'comment', title, placeholder, multiline: false, min, max, value },
      onInputChange: (_field, text) => changed(text),
    });
  return (
    <View style={styles.field}>
      <AppText tone="second">{title}</AppText>
      <Input
        newComment
        type="comment"
        value={value}
        isInvalid={isInvalid}
        placeholder={placeholder}
        multiOpen={write}
        multiOpenFlag
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 4 } });
