import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/ui/button/Button';

/** A small button under the value of a detail. */
export function RowAction(props: Pick<ButtonProps, 'txt' | 'icon' | 'pressed' | 'loading'>) {
  return <Button size={32} color="neutral7" extraStyles={styles.button} {...props} />;
}

const styles = StyleSheet.create({ button: { width: 'auto', minWidth: 132 } });
