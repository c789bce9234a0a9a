import { StyleSheet, View } from 'react-native';
import { EmptyList } from '@/ui/illustrations';

interface NoActivePromoProps {
  /** The state of the promo codes that are missing, such as "active". */
  status: string;
  /** Without a margin above. */
  spaceFlag?: boolean;
}

/** Stands in place of the customer's promo codes. */
export function NoActivePromo({ status, spaceFlag = false }: NoActivePromoProps) {
  const text = status === 'active' ? 'PROMOCODE.NO_ACTIVE_PROMO' : 'PROMOCODE.NO_INACTIVE_PROMO';
  return (
    <View style={[styles.area, !spaceFlag && styles.below]}>
      <EmptyList type="orders" status="draft" text1={text} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flexGrow: 1 }, below: { marginTop: 12 } });
