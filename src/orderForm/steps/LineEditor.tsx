import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showProblem } from '@/core/failures/errorHandler';
import { outdatedErrors } from '@/core/failures/flash';
import type { DraftFields } from '@/core/records/orderDraft';
import { Input } from '@/ui/input/Input';
import { SaveStepButton } from './SaveStepButton';
import { PANEL_GAP } from './stepStyles';

interface LineEditorProps {
  /** What stands in the field at first. */
  data?: string | null;
  placeholder: string;
  autoFocuse?: boolean;
  /** Said when nothing was typed. */
  error: string;
  pressSave: (text: string) => void;
  /** Turns the text into fields of the draft. */
  values: (text: string) => DraftFields;
  handleErrorEvent: (error: string) => void;
}

/** A line of text with the button that saves it. */
export function LineEditor({
  data,
  placeholder,
  autoFocuse = false,
  error,
  pressSave,
  values,
  handleErrorEvent,
}: LineEditorProps) {
  const [text, setText] = useState(data ?? '');
  const [isInvalid, setInvalid] = useState(false);

  const change = (typed: string) => {
    setText(typed.replace(/\s+/g, ' '));
    setInvalid(false);
    outdatedErrors.next(error);
  };

  const save = () => {
    if (text.trim()) {
      pressSave(text);
      return;
    }
    setInvalid(true);
    handleErrorEvent(error);
    showProblem(error);
  };

  return (
    <>
      <View style={styles.line}>
        <Input
          formInput
          focuse={autoFocuse}
          value={text}
          placeholder={placeholder}
          changeInput={change}
          isInvalid={isInvalid}
          onSubmitEditing={save}
        />
      </View>
      <SaveStepButton values={() => (text.trim() ? values(text) : undefined)} pressSave={save} />
    </>
  );
}

const styles = StyleSheet.create({
  // The field has room for a label above it, which is gap enough.
  line: { marginTop: -PANEL_GAP },
});
