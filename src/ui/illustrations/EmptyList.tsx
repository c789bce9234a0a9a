import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { emptyPicture } from './emptyPicture';

interface ListNoItemsProps {
  type?: string;
  /** Picks the picture together with `type`, and fills the title's placeholder. */
  status?: string;
  text1?: TextKey;
  text2?: TextKey;
  /** A search came back empty. */
  resZero?: boolean;
  addButton?: boolean;
  buttonText?: TextKey;
  addButtonAction?: () => void;
}

/** What a list shows in place of rows when it has none. */
export function EmptyList({
  type,
  status,
  text1,
  text2,
  resZero = false,
  addButton = false,
  buttonText,
  addButtonAction,
}: ListNoItemsProps) {
  const { dark, colors } = useThemeStyles();
  const picture = emptyPicture(type, status, dark);
  const title = resZero ? 'NO_RESULT.NO_RESULT_TITLE' : text1;
  const subtitle = resZero ? 'NO_RESULT.NO_RESULT_SUBTITLE' : text2;
  const buttonColor = colors.pick(themeColors.black, themeColors.white);

  return (
    <View style={styles.area}>
      {picture && <View style={styles.picture}>{picture}</View>}
      <View style={styles.texts}>
        {title && (
          <AppText size={16} weight="semibold" style={styles.title}>
            {translate(title, { status })}
          </AppText>
        )}
        {subtitle && (
          <AppText tone="second" style={styles.subtitle}>
            {translate(subtitle)}
          </AppText>
        )}
      </View>
      {addButton && (
        <View style={styles.buttonBlock}>
          <PressableScale
            accessibilityRole="button"
            handlePress={addButtonAction}
            style={styles.button}
          >
            <CirclePlus size={16} color={buttonColor} />
            {buttonText && (
              <AppText size={16} style={[styles.buttonText, { color: buttonColor }]}>
                {translate(buttonText)}
              </AppText>
            )}
          </PressableScale>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { marginTop: 16 },
  texts: { paddingHorizontal: 16 },
  title: { marginTop: 16, textAlign: 'center' },
  subtitle: { marginTop: 8, textAlign: 'center' },
  buttonBlock: { padding: 16, alignSelf: 'stretch' },
  button: {
    height: 48,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { marginStart: 5 },
});
