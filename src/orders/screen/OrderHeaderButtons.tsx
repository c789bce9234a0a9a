import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { Order } from '@/core/records/order';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { SearchIcon } from '@/ui/navigation/SearchIcon';
import { themeColors, useThemeStyles } from '@/ui/theme';

interface OrderRightBarProps {
  order: Order;
  navigateSearch: () => void;
  /** The customer's menu, unless it would be empty. */
  openActionSheet?: () => void;
  /** The writer's menu. */
  markSpam: () => void;
}

/** The search and menu buttons at the end of an order's header. */
export function OrderHeaderButtons(props: OrderRightBarProps) {
  const { order, navigateSearch, openActionSheet, markSpam } = props;
  const { dark } = useThemeStyles();
  const { isCustomer, isWriter } = useUser();
  const isBidding = order.status === 'BIDDING';
  const canMark = isWriter && isBidding && !order.spam_info?.is_spam_admin_unmark;
  const menu = isCustomer && !order.archived ? openActionSheet : canMark && markSpam;
  return (
    <View style={styles.bar}>
      {isCustomer && isBidding && <SearchIcon goTo={navigateSearch} isEnd={false} />}
      {menu && (
        <PressableScale accessibilityLabel="More" hitSlop={10} handlePress={menu}>
          <SvgIcon
            url={svgList.ellipsis}
            size={24}
            color={dark ? themeColors.white : themeColors.black}
          />
        </PressableScale>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, marginEnd: 16 },
});
