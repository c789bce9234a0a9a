import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Constants } from '@/core/constants';
import { entryOf } from '@/core/orders/draft/draftFields';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { useParams } from '@/ui/navigation/routes';
import { SizeStepper } from '@/ui/size/SizeStepper';
import { useThemeStyles } from '@/ui/theme';
import { sendWizardEvent } from '../model/wizardTracking';

const MOST = 30;

const within = (count: number) => Math.min(MOST, Math.max(0, count));

/** The number of sources, as the older steps ask for it. */
export default function SecondNumberOfSources() {
  const { value, goBackAction } = useParams<'SecondNumberOfSources'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const [count, setCount] = useState(within(Number(value ?? 0)));

  const apply = () => {
    const entry = entryOf('number_of_sources', count, Constants.directoryValue);
    if (!entry) return;
    goBackAction(entry);
    navigation.goBack();
    const screen_name = 'Order Second Screen';
    sendWizardEvent('of_number_sources', { number_sources: entry.title, screen_name });
  };

  return (
    <KeyboardSpace style={baseStyles.background}>
      <KeyboardPage contentStyle={styles.content}>
        <SizeStepper
          label={`${translate('DRAFT_ORDER.SOURCES')}:`}
          value={String(count)}
          typed={(text) => setCount(within(Number.parseInt(text, 10) || 0))}
          step={(by) => setCount((latest) => within(latest + by))}
        />
      </KeyboardPage>
      <FadedFoot>
        <Button size={48} color="blue" txt={translate('ORDER_DETAILS.APPLY')} pressed={apply} />
      </FadedFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
