import type { LucideIcon } from 'lucide-react-native';
import Bell from 'lucide-react-native/icons/bell';
import Book from 'lucide-react-native/icons/book';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import FileText from 'lucide-react-native/icons/file-text';
import HardDrive from 'lucide-react-native/icons/hard-drive';
import Headset from 'lucide-react-native/icons/headset';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Lock from 'lucide-react-native/icons/lock';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import Percent from 'lucide-react-native/icons/percent';
import Phone from 'lucide-react-native/icons/phone';
import Settings from 'lucide-react-native/icons/settings';
import Star from 'lucide-react-native/icons/star';
import User from 'lucide-react-native/icons/user';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const icons: Partial<Record<string, LucideIcon>> = {
  wallet: Wallet,
  promocodes: Percent,
  bell: Bell,
  rulestips: FileText,
  setting: Settings,
  logout: LogOut,
  user: User,
  lock: Lock,
  hdd: HardDrive,
  mail: Mail,
  phone: Phone,
  feedback: Lightbulb,
  infocirlceo: Headset,
  star: Star,
  book: Book,
};
const glyph = { size: 20, strokeWidth: 1.5 };

export interface MenuRowContentProps {
  imageName?: string;
  name: string;
  /** Stands at the row's end, before the arrow. */
  endContent?: ReactNode;
  /** Follows the title. */
  extraIcon?: ReactNode;
  /** The row shows a lock and cannot be pressed. */
  lockStatus?: boolean;
  disableNav?: boolean;
  stylesCard?: StyleProp<ViewStyle>;
  withoutBorderTop?: boolean;
}

/** The look of a menu row; its screen makes it pressable. */
export function MenuRowContent({
  imageName = '',
  name,
  endContent,
  extraIcon,
  lockStatus = false,
  disableNav = false,
  stylesCard,
  withoutBorderTop = false,
}: MenuRowContentProps) {
  const { baseStyles, colors } = useThemeStyles();
  const Icon = icons[imageName];
  return (
    <View
      style={[
        styles.row,
        baseStyles.bgUI7,
        baseStyles.brUI6,
        !withoutBorderTop && styles.line,
        stylesCard,
      ]}
    >
      {Icon && <Icon {...glyph} color={lockStatus ? colors.ui4 : colors.ui2} />}
      <View style={[styles.part, styles.title]}>
        <AppText size={16} tone={lockStatus ? 'faint' : 'main'} style={styles.name}>
          {name}
        </AppText>
        {extraIcon}
      </View>
      <View style={[styles.part, styles.end]}>
        {!lockStatus && endContent}
        {!lockStatus && !disableNav && <ChevronRight {...glyph} color={colors.ui3} />}
        {lockStatus && <Lock {...glyph} color={colors.ui4} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  line: { borderTopWidth: 1 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, paddingVertical: 8 },
  name: { flexShrink: 1 },
  end: { maxWidth: '75%' },
});
