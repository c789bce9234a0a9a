import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { emptyPicture } from './emptyPicture';

interface ListNoItemsProps {
  /** The kind of list. */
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
export function ListNoItems({
  type,
  status,
  text1,
  text2,
  resZero = false,
  addButton = false,
  buttonText,
  addButtonAction,
}: ListNoItemsProps) {
  const { dark, colors, txtStyles } = useThemeStyles();
  const picture = emptyPicture(type, status, dark);
  const title = resZero ? 'NO_RESULT.NO_RESULT_TITLE' : text1;
  const subtitle = resZero ? 'NO_RESULT.NO_RESULT_SUBTITLE' : text2;
  const buttonColor = colors.pick(themeColors.black, themeColors.white);

  return (
    <View style={styles.area}>
      {picture && <View style={styles.picture}>{picture}</View>}
      <View style={styles.texts}>
        {title && (
          <Text style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, styles.title]}>
            {translate(title, { status })}
          </Text>
        )}
        {subtitle && (
          <Text style={[txtStyles.fs14Regular, txtStyles.txtUI3, styles.subtitle]}>
            {translate(subtitle)}
          </Text>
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
              <Text style={[txtStyles.fs16Regular, styles.buttonText, { color: buttonColor }]}>
                {translate(buttonText)}
              </Text>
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
