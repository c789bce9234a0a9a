import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeStyles } from '@/ui/theme';

export interface LegalSection {
  title: string;
  text: string;
}

interface LegalTextProps {
  heading: string;
  sections: LegalSection[];
}

/** A legal document to read: a heading and one long paragraph. */
export function LegalText({ heading, sections }: LegalTextProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={baseStyles.background}
      contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}
    >
      <Text accessibilityRole="header" style={[txtStyles.fs18SemiBold, txtStyles.txtUI1]}>
        {heading}
      </Text>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2]}>
        {sections.map(({ title, text }) => (
          <Text key={title}>
            <Text style={[txtStyles.fs14SemiBold, txtStyles.txtUI1]}>{title}</Text> {text}{' '}
          </Text>
        ))}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
