import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { Profile } from '@/core/profile';
import { untilRead } from '@/core/untilRead';
import { showAlert } from '@/platform/alert';
import { setColorScheme } from '@/platform/appState';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { ApplicantTabs } from '../tabs/ApplicantTabs';
import { CustomerTabs } from '../tabs/CustomerTabs';
import { WriterTabs } from '../tabs/WriterTabs';
import type { TabBadges } from './TabBadges';
import { useEndedSession } from './useEndedSession';
import { useLiveSocket } from './useLiveSocket';
import { usePushToken } from './usePushToken';
import { useTabBadges } from './useTabBadges';
import { useUserChanges } from './useUserChanges';

const ROLE_CHANGE_PAUSE = 2000;

const approval = {
  title: 'Congratulations!',
  message:
    'Your application was successfully approved and you may start working on your first order. Check all available orders and place your first bid.',
};

const tabsOf: Partial<Record<string, ComponentType<{ badges: TabBadges }>>> = {
  customer: CustomerTabs,
  writer: WriterTabs,
};

function loadAccount() {
  if (Auth.isCustomer) Constants.getSettings();
  const ends = [
    untilRead(() => Constants.getDirectory()),
    untilRead(() => Profile.getUserAccount()),
  ];
  return () => ends.forEach((end) => end());
}

/** The frame around everything that a signed-in user sees. */
export default function AppStack() {
  const { baseStyles, dark } = useThemeStyles();
  const [role, setRole] = useState(() => Auth.currentUserValue?.role ?? 'applicant');
  const [loading, setLoading] = useState(false);

  useEffect(loadAccount, []);

  useEffect(() => setColorScheme(dark ? 'dark' : 'light'), [dark]);
  // The theme was the user's.
  useEffect(() => () => setColorScheme(), []);

  const takeNewRole = async () => {
    if (!Auth.currentUserValue) return;
    const isSameSession = sameSessionLater();
    setLoading(true);
    try {
      const user = await Auth.getUser();
      if (user && isSameSession()) {
        Auth.update(user);
        setRole(user.role);
      }
    } catch (failure) {
      handleError(failure);
    }
    setTimeout(() => setLoading(false), ROLE_CHANGE_PAUSE);
  };

  useLiveSocket();
  useEndedSession();
  useUserChanges(() =>
    showAlert(approval.title, approval.message, [{ text: 'Got It', onPress: takeNewRole }]),
  );
  const badges = useTabBadges(role);
  usePushToken();

  if (loading) {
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
