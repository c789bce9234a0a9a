import { StyleSheet, Text } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface SelectButtonProps {
  isOn: boolean;
  press: () => void;
}

/** In the header: begins and ends the choice of several files. */
export function SelectButton({ isOn, press }: SelectButtonProps) {
  const { txtStyles } = useThemeStyles();
  return (
    <PressableScale hitSlop={12} handlePress={press} style={styles.button}>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtPrimary]}>
        {isOn ? translate('CANCEL') : 'Select'}
      </Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 16 } });
