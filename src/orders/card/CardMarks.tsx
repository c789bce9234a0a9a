import type { LucideIcon } from 'lucide-react-native';
import Archive from 'lucide-react-native/icons/archive';
import EyeClosed from 'lucide-react-native/icons/eye-closed';
import FireFlame from 'lucide-react-native/icons/flame';
import Lock from 'lucide-react-native/icons/lock';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { OrderListItem } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

const ICON_SIZE = 16;
const HOT_SCORE = 1;

interface MarkProps {
  icon: LucideIcon;
  label: string;
  fill: StyleProp<ViewStyle>;
}

function Mark({ icon: Icon, label, fill }: MarkProps) {
  const { colors } = useThemeStyles();
  return (
    <View role="img" aria-label={label} style={[styles.mark, fill]}>
      <Icon
        size={ICON_SIZE}
        strokeWidth={2.5}
        color={colors.pick(themeColors.white, themeColors.black)}
      />
    </View>
  );
}

/** Icons for the special states of an order, such as private or locked. */
export function CardMarks({ order }: { order: OrderListItem }) {
  const { baseStyles } = useThemeStyles();
  const { isWriter } = useUser();
  const isSpam = order.marked_as_spam && !order.is_spam_admin_unmark;
  const isHot = isWriter && Number(order.score) >= HOT_SCORE;
  const neutral = baseStyles.orderPrivate;
  if (order.archived) return <Mark icon={Archive} label="Archived" fill={neutral} />;
  return (
    <>
      {order.is_private && (
        <Mark icon={EyeClosed} label={translate('ORDER_DETAILS.PRIVATE')} fill={neutral} />
      )}
      {order.invited && (
        <Mark icon={UserPlus} label={translate('ORDERS.INVITED')} fill={baseStyles.orderInvited} />
      )}
      {isSpam && (
        <View style={[baseStyles.orderCardStatus, baseStyles.orderSpam, styles.spam]}>
          <AppText size={12} tone="onButton">
            {translate('ORDERS.SPAM')}
          </AppText>
        </View>
      )}
      {order.locked && <Mark icon={Lock} label="Locked" fill={neutral} />}
      {isHot && <Mark icon={FireFlame} label="Hot" fill={baseStyles.badgeYellow} />}
    </>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spam: { paddingHorizontal: 8 },
});
