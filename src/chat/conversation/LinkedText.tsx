import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { openUrl } from '@/platform/web/links';
import { AppText } from '@/ui/text/AppText';
import type { TextTone } from '@/ui/text/textLook';
import { linksIn } from './linksIn';

type Actions = Pick<TextProps, 'accessibilityActions' | 'onAccessibilityAction'>;

interface LinkedTextProps extends Actions {
  text: string;
  tone?: TextTone;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
}

/** A text whose web and mail addresses can be opened. */
export function LinkedText({ text, tone, style, linkStyle, ...actions }: LinkedTextProps) {
  return (
    <AppText tone={tone} style={style} {...actions}>
      {linksIn(text).map(({ text: piece, address }, at) =>
        address ? (
          <AppText
            key={at}
            tone="inherit"
            accessibilityRole="link"
            onPress={() => void openUrl(address).catch(handleError)}
            style={linkStyle}
          >
            {piece}
          </AppText>
        ) : (
          piece
        ),
      )}
    </AppText>
  );
}
