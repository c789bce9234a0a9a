import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureGuard } from '../FailureGuard';
import { AppText } from '../text/AppText';

interface RecordRowProps {
  of: unknown;
  draw: () => ReactNode;
}

/** One record of many: should it break while it is drawn, the others stay. */
export function RecordRow({ of, draw }: RecordRowProps) {
  return (
    <FailureGuard of={of} Failed={NotShown}>
      <Drawn draw={draw} />
    </FailureGuard>
  );
}

/** Only what a component draws can be guarded. */
const Drawn = ({ draw }: Pick<RecordRowProps, 'draw'>) => draw();

const NotShown = () => (
  <View style={styles.row}>
    <AppText tone="second">This entry cannot be shown</AppText>
  </View>
);

const styles = StyleSheet.create({ row: { padding: 16 } });
