import { GrowthBookProvider } from '@growthbook/growthbook-react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthTimeProvider } from '@/core/contexts/serverTime';
import { UserAuthProvider } from '@/core/contexts/user';
import { OrderProvider } from '@/core/orders/draft/OrderProvider';
import { gb } from '@/core/settings/featureFlags';
import { GestureRoot } from '@/platform/touch/gestureRoot';

/** What every screen can rely on. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <GestureRoot role="main" style={styles.fill}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GrowthBookProvider growthbook={gb}>
          <UserAuthProvider>
            <AuthTimeProvider>
              <OrderProvider>{children}</OrderProvider>
            </AuthTimeProvider>
          </UserAuthProvider>
        </GrowthBookProvider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
