import { StyleSheet } from 'react-native';
import { ProgressBarNew } from '@/ui/progress/ProgressBarNew';

interface PaperProgressProps {
  name: string;
  /** How much of the file has travelled. */
  percent: number;
}

export function PaperProgress({ name, percent }: PaperProgressProps) {
  return (
    <ProgressBarNew
      name={name}
      width={percent}
      height={4}
      withDelay={1}
      containerStyles={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { padding: 0, marginVertical: 8 } });
