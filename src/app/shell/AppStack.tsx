import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { Ws } from '@/core/live/socket';
import { Profile } from '@/core/profile';
import { recallPayments } from '@/core/saving/payOnce';
import { untilRead } from '@/core/untilRead';
import { followDeposits } from '@/deposits/depositNews';
import { setColorScheme } from '@/platform/device/appState';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { ApplicantTabs } from '../tabs/ApplicantTabs';
import { CustomerTabs } from '../tabs/CustomerTabs';
import { WriterTabs } from '../tabs/WriterTabs';
import type { TabBadges } from './TabBadges';
import { useApproval } from './useApproval';
import { usePushToken } from './usePushToken';
import { useTabBadges } from './useTabBadges';
import { useUserChanges } from './useUserChanges';

const tabsOf: Partial<Record<string, ComponentType<{ badges: TabBadges }>>> = {
  customer: CustomerTabs,
  writer: WriterTabs,
};

function loadAccount() {
  const ends = [
    untilRead(() => Constants.getDirectory()),
    untilRead(() => Profile.getUserAccount()),
    ...(Auth.isCustomer ? [Constants.getSettings()] : []),
  ];
  return () => ends.forEach((end) => end());
}

/** The frame around everything that a signed-in user sees. */
export default function AppStack() {
  const { baseStyles, dark } = useThemeStyles();
  const [role, setRole] = useState(() => Auth.currentUserValue?.role ?? 'applicant');
  const approval = useApproval(setRole);

  useEffect(loadAccount, []);
  useEffect(() => Ws.keepOpen(), []);
  useEffect(followDeposits, []);
  useEffect(() => void recallPayments(), []);

  useEffect(() => setColorScheme(dark ? 'dark' : 'light'), [dark]);
  // Signed-out screens follow the phone's theme again.
  useEffect(() => () => setColorScheme(), []);

  useUserChanges(approval.tell);
  const badges = useTabBadges(role);
  usePushToken();

  if (approval.isChanging) {
    return (
      <View style={[styles.loading, baseStyles.background]}>
        <ActivityIndicator accessibilityLabel="Loading" color={themeColors.primary} />
      </View>
    );
  }
  const Tabs = tabsOf[role] ?? ApplicantTabs;
  return <Tabs badges={badges} />;
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
