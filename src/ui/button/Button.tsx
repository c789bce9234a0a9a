import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pressMotion, withPressMotion } from '@/platform/touch/pressMotion';
import { AppText } from '@/ui/text/AppText';
import { type TextSize, type TextTone, toneColor } from '@/ui/text/textLook';
import { useThemeStyles } from '@/ui/theme';
import { BidAvatars, type BidAvatar } from './BidAvatars';
import { ButtonIcon, type ButtonIconKey } from './ButtonIcon';
import { type ButtonColor, type ButtonSize, buttonStyles, colorLook, sizeLook } from './buttonLook';
import { Pressable } from './Pressable';
import { useWorkingPress } from './useWorkingPress';

/** Faded, but readable in both themes. */
const DISABLED_OPACITY = 0.85;

const MovingPressable = withPressMotion(Pressable);

export interface ButtonProps {
  size?: ButtonSize;
  color?: ButtonColor;
  txt?: string;
  icon?: ButtonIconKey;
  /** When it returns a promise, the button shows a spinner until that settles. */
  pressed?: () => unknown;
  disabled?: boolean;
  /** The work behind the button is under way: it shows a spinner and takes no press. */
  loading?: boolean;
  /** It has just appeared: it takes no press until it can have been read. */
  unread?: boolean;
  extraStyles?: StyleProp<ViewStyle>;
  /** The size of the text, where the button's own is too large for its place. */
  textSize?: TextSize;
  /** The colour of the text, where the button's own does not fit. */
  tone?: TextTone;
  onlyIcon?: boolean;
  badge?: number | null;
  /** Shows who has sent new bids, with a fixed label. */
  newBidsFlow?: boolean;
  chatBidsAvatars?: BidAvatar[];
  /** The name of a button that shows no text. */
  accessibilityLabel?: string;
  testID?: string;
}

/** The standard action button. */
export function Button({
  size,
  color,
  txt,
  icon,
  pressed,
  disabled = false,
  loading = false,
  unread = false,
  extraStyles,
  textSize,
  tone,
  onlyIcon = false,
  badge,
  newBidsFlow = false,
  chatBidsAvatars = [],
  accessibilityLabel,
  testID = 'button-container',
}: ButtonProps) {
  const theme = useThemeStyles();
  const { baseStyles, colors } = theme;
  const [held, setHeld] = useState(false);
  const { working, press } = useWorkingPress(pressed);

  const sized = sizeLook(size, theme);
  const colored = colorLook(color, theme);
  const busy = loading || working;
  const labelTone = disabled ? 'main' : (tone ?? colored.label);

  return (
    <MovingPressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? (onlyIcon ? txt : undefined)}
      aria-busy={busy}
      disabled={disabled || busy || unread}
      onPress={press}
      onPressIn={() => setHeld(true)}
      onPressOut={() => setHeld(false)}
      style={[
        buttonStyles.buttonContainer,
        sized.body,
        colored.body,
        // `minHeight`, because a long label takes two lines.
        { ...styles.body, minHeight: size ?? buttonStyles.buttonContainer.height },
        pressMotion,
        { opacity: disabled ? DISABLED_OPACITY : 1 },
        disabled && baseStyles.btnDisabled,
        extraStyles,
        { transform: [{ scale: held && !disabled && !busy ? 0.9 : 1 }] },
      ]}
    >
      {newBidsFlow ? (
        <View style={[styles.row, busy && styles.hidden]}>
          <BidAvatars bids={chatBidsAvatars} />
          <AppText
            size={sized.label}
            tone={colored.label}
            lines={2}
            style={[baseStyles.ms4, styles.label]}
          >
            Show more bids
          </AppText>
        </View>
      ) : (
        !onlyIcon && (
          <View style={[styles.row, icon && styles.besideIcon, busy && styles.hidden]}>
            {icon && <View style={styles.balance} />}
            <AppText
              size={textSize ?? sized.label}
              tone={labelTone}
              lines={2}
              center
              style={styles.label}
            >
              {txt}
            </AppText>
            {badge != null && badge > 0 && (
              <View
                style={[
                  baseStyles.badge,
                  baseStyles.badgePurple,
                  baseStyles.badger16,
                  baseStyles.ms8,
                ]}
              >
                <AppText tone="white">{badge}</AppText>
              </View>
            )}
          </View>
        )
      )}
      {icon && !(onlyIcon && busy) && (
        <View style={[buttonStyles.iconContainer, sized.box, colored.box]}>
          <ButtonIcon icon={icon} size={sized.glyph} color={colored.glyph} />
        </View>
      )}
      {busy && (
        <View style={styles.spinner}>
          <ActivityIndicator size="small" color={toneColor(labelTone, colors)} />
        </View>
      )}
    </MovingPressable>
  );
}

const styles = StyleSheet.create({
  // In a browser, presses on a disabled button would otherwise reach what lies behind it.
  body: { height: 'auto', paddingHorizontal: 8, pointerEvents: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1 },
  besideIcon: { flexGrow: 1, justifyContent: 'center', marginEnd: 42 },
  // Keeps the text in the middle while there is room for that.
  balance: { flexGrow: 1, flexBasis: 0, maxWidth: 42 },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
