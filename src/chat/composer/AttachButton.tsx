import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';

interface AttachButtonProps {
  pressed: () => void;
  /** Its icon. */
  children: ReactNode;
}

export const AttachButton = ({ pressed, children }: AttachButtonProps) => (
  <PressableScale
    accessibilityLabel={translate('FILES_LIST.ATTACH_FILES')}
    handlePress={pressed}
    style={styles.button}
  >
    {children}
  </PressableScale>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
