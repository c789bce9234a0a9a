import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { Flash } from '@/core/failures/flash';
import { isIOS } from '@/core/isIOS';
import { themeColors } from '../theme';

/** The icon and colours of each kind of message. */
export function flashLook(kind: Flash['kind'], dark: boolean) {
  const text = dark ? themeColors.btnTextDark : themeColors.btnTextLight;
  const isBrightRed = dark || isIOS;
  switch (kind) {
    case 'danger':
      return {
        Icon: CircleX,
        text: isBrightRed ? themeColors.black : themeColors.white,
        background: isBrightRed ? themeColors.btnDangerDark : themeColors.btnDangerLight,
      };
    case 'success':
      return {
        Icon: CircleCheck,
        text,
        background: dark ? themeColors.btnSuccessDark : themeColors.btnSuccessLight,
      };
    case 'warning':
      return {
        Icon: TriangleAlert,
        text: themeColors.black,
        background: themeColors.btnWarningDark,
      };
    case 'info':
      return {
        Icon: Info,
        text,
        background: dark ? themeColors.btnPrimaryDark : themeColors.btnPrimaryLight,
      };
  }
}
