import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FooterLoader } from './FooterLoader';

interface MoreRowsProps {
  state: 'coming' | 'failed';
  retry: () => unknown;
}

/** The end of a list that goes on: its next page is on its way, or has failed to come. */
export function MoreRows({ state, retry }: MoreRowsProps) {
  if (state === 'coming') return <FooterLoader />;
  return (
    <View style={styles.foot}>
      <Button size={40} color="neutral7" txt={translate('FILES_LIST.TRY_AGAIN')} pressed={retry} />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { padding: 16, alignItems: 'center' } });
