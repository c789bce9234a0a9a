import { StyleSheet } from 'react-native';
import type { NotInvitedOrder } from '@/core/writers';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface OrderToInviteProps {
  order: NotInvitedOrder;
  selected: boolean;
  select: () => void;
}

/** Why the writer cannot be invited to an order. */
function obstacle({ invited, is_language_matched: speaksIt }: NotInvitedOrder) {
  if (invited) return 'Already invited';
  return speaksIt ? undefined : 'The writer does not work in the language of this order';
}

/** An order of the customer to invite the writer to. */
export function OrderToInvite({ order, selected, select }: OrderToInviteProps) {
  const { baseStyles, colors } = useThemeStyles();
  const reason = obstacle(order);
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      disabled={reason !== undefined}
      onPress={select}
      style={[
        styles.row,
        baseStyles.bgUI7,
        { borderColor: selected ? colors.primary : colors.ui6 },
      ]}
    >
      <AppText lines={2} tone={reason ? 'second' : 'main'}>
        <AppText weight="bold" tone="inherit">
          {order.id}
        </AppText>{' '}
        {order.topic}
      </AppText>
      {reason && (
        <AppText size={12} tone="second">
          {reason}
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { padding: 12, gap: 4, borderWidth: 1, borderRadius: 12 },
});
