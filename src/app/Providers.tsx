import { SafeAreaProviderCompat } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthTimeProvider } from '@/core/contexts/serverTime';
import { UserAuthProvider } from '@/core/contexts/user';
import { OrderProvider } from '@/core/orders/draft/OrderProvider';
import { GestureRoot } from '@/platform/touch/gestureRoot';

/** The context providers around all screens. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <GestureRoot role="main" style={styles.fill}>
      {/* The phone's insets, or 0 in a browser: without them it would first draw an empty page. */}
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
