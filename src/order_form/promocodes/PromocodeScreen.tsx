/*
 * Shows the two promo code lists as pages under a segmented control. Both controls share one page
 * index, so a tap on a tab moves the pager and a page change moves the tab. Labels and lists must
 * keep the same order: 0 is active, 1 is inactive.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Pager } from '@/ui/pager/Pager';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import { PromocodesList } from './PromocodesList';

/** The customer's promo codes: those that can be used, and those that cannot any more. */
export default function PromocodeScreen() {
  const { baseStyles } = useThemeStyles();
  const [page, setPage] = useState(0);
  return (
    <View style={[styles.screen, baseStyles.background]}>
      <SegmentedControl
        values={[translate('PROMOCODE.ACTIVE_TAB'), translate('PROMOCODE.INACTIVE_TAB')]}
        selected={page}
        select={setPage}
      />
      <Pager page={page} onPageChange={setPage}>
        <PromocodesList promocodeState="active" />
        <PromocodesList promocodeState="inactive" />
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
