import { StyleSheet } from 'react-native';
import { PercentBar } from '@/ui/progress/PercentBar';

interface FileProgressProps {
  name: string;
  /** The percent that has been transferred. */
  percent: number;
  is_chat?: boolean;
}

export function FileProgress({ name, percent, is_chat = false }: FileProgressProps) {
  return (
    <PercentBar
      name={name}
      width={percent}
      height={4}
      withDelay={1}
      containerStyles={[styles.bar, { width: is_chat ? 180 : 208 }]}
    />
  );
}

const styles = StyleSheet.create({ bar: { padding: 0, marginVertical: 8 } });
