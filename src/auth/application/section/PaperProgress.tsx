import { StyleSheet } from 'react-native';
import { ProgressBarNew } from '@/ui/progress/ProgressBarNew';

/** How much of a file has travelled, in per cent. */
export function PaperProgress({ percent }: { percent: number }) {
  return (
    <ProgressBarNew width={percent} height={4} withDelay={1} containerStyles={styles.bar} />
  );
}

const styles = StyleSheet.create({ bar: { padding: 0, marginVertical: 8 } });
