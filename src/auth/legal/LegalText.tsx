import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/ui/text/AppText';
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
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={baseStyles.background}
      contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}
    >
      <AppText heading size={18} weight="semibold">
        {heading}
      </AppText>
      <AppText tone="second">
        {sections.map(({ title, text }) => (
          <Text key={title}>
            <AppText weight="semibold">{title}</AppText> {text}{' '}
          </Text>
        ))}
      </AppText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
