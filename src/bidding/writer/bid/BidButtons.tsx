import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import { Button } from '@/ui/button/Button';
import { bidActions } from './bidActions';

interface BidButtonsProps {
  order: Order;
  /** A first bid is not possible yet. */
  isHeld: boolean;
  placeMyBid: () => void;
}

/** The writer's buttons, side by side. */
export function BidButtons({ order, isHeld, placeMyBid }: BidButtonsProps) {
  return (
    <View style={styles.buttons}>
      {bidActions(order, isHeld, placeMyBid).map((action) => (
        <Button
          key={action.text}
          size={48}
          textSize={14}
          color={action.color}
          icon={action.icon}
          txt={action.text}
          disabled={action.disabled}
          extraStyles={styles.button}
          pressed={action.press}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, marginTop: 4 },
  button: { flex: 1, height: 50, paddingHorizontal: 8 },
});
