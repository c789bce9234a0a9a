import { StyleSheet, View } from 'react-native';
import { logged } from '@/core/log';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { GatePage } from './GatePage';
import { openApp } from './store';

export default function UpdateScreen() {
  const update = () => {
    openApp().catch(logged('Open the store'));
  };
  return (
    <GatePage
      title={translate('UPDATE_SCREEN.HEY_FRIEND')}
      text={translate('UPDATE_SCREEN.NEW_FEATURE_INFO')}
    >
      <View style={styles.action}>
        <Button size={48} color="blue" txt="Update app" pressed={update} />
      </View>
    </GatePage>
  );
}

const styles = StyleSheet.create({ action: { paddingVertical: 16 } });
