import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureGuard } from '../FailureGuard';
import { AppText } from '../text/AppText';

interface RecordRowProps {
  of: unknown;
  draw: () => ReactNode;
}

/** Draws one record of a list; if that fails, the other rows are not affected. */
export function RecordRow({ of, draw }: RecordRowProps) {
  return (
    <FailureGuard of={of} Failed={NotShown}>
      <Drawn draw={draw} />
    </FailureGuard>
  );
}

/** An error boundary catches only what a component below it throws. */
const Drawn = ({ draw }: Pick<RecordRowProps, 'draw'>) => draw();

const NotShown = () => (
  <View style={styles.row}>
    <AppText tone="second">This entry cannot be shown</AppText>
  </View>
);

const styles = StyleSheet.create({ row: { padding: 16 } });
