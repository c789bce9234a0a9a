import { ThemeProvider, useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { handleError, showProblem } from '@/core/failures/errorHandler';
import { copyText } from '@/platform/device/clipboard';
import { openUrl } from '@/platform/web/links';
import { useParams } from '@/ui/navigation/routes';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { HtmlView } from '@/ui/richText/HtmlView';
import { AppText } from '@/ui/text/AppText';
import { lightTheme, themeColors, useThemeStyles } from '@/ui/theme';

/** An announcement of the operators, on top of whatever is shown. */
export default function AvailableScreen() {
  const { image, header, text, link = '' } = useParams<'AvailableApp'>();
  const { baseStyles, txtStyles } = useThemeStyles();
  const navigation = useNavigation();
  // The page has no header to leave it by.
  useBackPress(true, navigation.goBack);

  const visit = async () => {
    try {
      await openUrl(link);
    } catch {
      const message = 'Error opening link. Link copied to clipboard';
      await copyText(link).then(() => showProblem(message), handleError);
    }
  };

  return (
    <SafeAreaView style={[styles.fill, baseStyles.background]}>
      <ScrollView contentContainerStyle={styles.page}>
        {image && <Image source={{ uri: image }} style={styles.image} alt="" />}
        <AppText heading size={26} weight="semibold" center>
          {header}
        </AppText>
        {text && (
          <View style={styles.body}>
            {/* The text has a light background in both themes. */}
            <ThemeProvider value={lightTheme}>
              <HtmlView html={text} />
            </ThemeProvider>
          </View>
        )}
        <AppText
          size={16}
          weight="semibold"
          center
          accessibilityRole="link"
          onPress={() => void visit()}
        >
          Visit: <Text style={txtStyles.txtPrimary}>{link}</Text>
        </AppText>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: 20, gap: 15 },
  image: { width: 187, height: 195, alignSelf: 'center', marginTop: 30, marginBottom: 15 },
  body: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: themeColors.contentbackground,
  },
});
