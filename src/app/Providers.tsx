import { SafeAreaProviderCompat } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthTimeProvider } from '@/core/contexts/serverTime';
import { UserAuthProvider } from '@/core/contexts/user';
import { OrderProvider } from '@/core/orders/draft/OrderProvider';
import { GestureRoot } from '@/platform/touch/gestureRoot';

/** What every screen can rely on. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <GestureRoot role="main" style={styles.fill}>
      {/* A phone's own insets; none in a browser, which would first draw an empty page. */}
      <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
        <UserAuthProvider>
          <AuthTimeProvider>
            <OrderProvider>{children}</OrderProvider>
          </AuthTimeProvider>
        </UserAuthProvider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
