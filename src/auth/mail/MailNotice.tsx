import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Auth } from '@/core/auth';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { formColumn, useThemeStyles } from '@/ui/theme';

const WIDEST_ANIMATION = 312;
/** With less room than this the animation is left out. */
const SMALLEST_ANIMATION = 48;
const MARGIN = 16;

interface MailNoticeProps {
  Animation: ComponentType<{ size: number }>;
  /** The user's address, which decides which mail app opens. */
  email?: string;
  /** The button below "Open mail app". */
  button: ReactNode;
  /** The text. */
  children: ReactNode;
}

/** Says that a mail is on its way, and opens the app in which it arrives. */
export function MailNotice({ Animation, email = '', button, children }: MailNoticeProps) {
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const [room, setRoom] = useState(0);
  const size = Math.min(room, WIDEST_ANIMATION);
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={baseStyles.bgUI9}
      contentContainerStyle={styles.page}
    >
      <View
        style={styles.animation}
        onLayout={({ nativeEvent: { layout } }) =>
          setRoom(Math.min(layout.width, layout.height) - 2 * MARGIN)
        }
      >
        {size >= SMALLEST_ANIMATION && <Animation size={size} />}
      </View>
      <View style={[styles.card, baseStyles.bgUI7, { paddingBottom: bottom + 24 }]}>
        <View style={[styles.column, formColumn]}>
          <AppText size={16} center style={styles.text}>
            {children}
          </AppText>
          <Button
            size={48}
            color="blue"
            txt={translate('AUTH.OPEN_MAIL_APP')}
            pressed={() => void Auth.openMailService(email)}
          />
          {button}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  animation: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { borderTopLeftRadius: 24, borderTopRightRadius: 24, padding: 24 },
  column: { gap: 12 },
  text: { marginBottom: 12 },
});
