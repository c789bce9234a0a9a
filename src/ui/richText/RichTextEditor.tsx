import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditableHtml } from '@/platform/web/editableHtml';
import { useThemeStyles } from '@/ui/theme';
import { cleanHtml } from './cleanHtml';

const START_HEIGHT = 200;

interface RichTextEditorProps {
  /** The text to start from; later changes of it are not taken over. */
  html: string;
  placeholder: string;
  /** Called with the whole text after each change. */
  onChange: (html: string) => void;
}

/** An editor that keeps the formatting of a text. It has the focus as soon as it is there. */
export function RichTextEditor({ html, placeholder, onChange }: RichTextEditorProps) {
  const { baseStyles, colors } = useThemeStyles();
  const [start] = useState(() => cleanHtml(html));
  return (
    <View style={[styles.panel, baseStyles.bigRighEditorInput]}>
      <EditableHtml
        html={start}
        placeholder={placeholder}
        colors={{ text: colors.ui1, placeholder: colors.ui4 }}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, minHeight: START_HEIGHT, overflow: 'hidden' },
});
