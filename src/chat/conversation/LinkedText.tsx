import type { StyleProp, TextStyle } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { openUrl } from '@/platform/links';
import { AppText } from '@/ui/text/AppText';
import type { TextTone } from '@/ui/text/textLook';
import { linksIn } from './linksIn';

interface LinkedTextProps {
  text: string;
  tone?: TextTone;
  style?: StyleProp<TextStyle>;
  /** Of the addresses within the text. */
  linkStyle?: StyleProp<TextStyle>;
}

/** What somebody has written, as it is, with addresses that open. */
export function LinkedText({ text, tone, style, linkStyle }: LinkedTextProps) {
  return (
    <AppText tone={tone} style={style}>
      {linksIn(text).map(({ text: piece, address }, at) =>
        address ? (
          <AppText
            key={at}
            tone="inherit"
            accessibilityRole="link"
            onPress={() => openUrl(address).catch(handleError)}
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
