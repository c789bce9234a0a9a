import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Calendar from 'lucide-react-native/icons/calendar';
import CheckCheck from 'lucide-react-native/icons/check-check';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CreditCard from 'lucide-react-native/icons/credit-card';
import FileText from 'lucide-react-native/icons/file-text';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Pencil from 'lucide-react-native/icons/pencil';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Star from 'lucide-react-native/icons/star';
import Trash2 from 'lucide-react-native/icons/trash-2';
import Upload from 'lucide-react-native/icons/upload';
import UserPlus from 'lucide-react-native/icons/user-plus';
import UserX from 'lucide-react-native/icons/user-x';

const glyphs = {
  undoCancel: RefreshCw,
  refresh: RefreshCw,
  review: Star,
  start: Star,
  bag: ShoppingBag,
  page: FileText,
  chat: MessageCircle,
  userAdd: UserPlus,
  userPlus: UserPlus,
  cancel: UserX,
  plusCircle: CirclePlus,
  upload: Upload,
  card: CreditCard,
  calendar: Calendar,
  doubleCheck: CheckCheck,
  next: ArrowRight,
  edit: Pencil,
  deleteIcon: Trash2,
};

export type ButtonIconKey = keyof typeof glyphs;

interface ButtonIconProps {
  icon: ButtonIconKey;
  size: number;
  color: string;
}

export function ButtonIcon({ icon, size, color }: ButtonIconProps) {
  const Glyph = glyphs[icon];
  return <Glyph size={size} color={color} strokeWidth={2.5} />;
}
